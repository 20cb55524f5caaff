import { useImperativeHandle, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView, type WebViewProps } from 'react-native-webview'
import { STEADY } from '@/platform/steadyWebView'
import { behind, walled } from './closeLeaks'
import { createPainter } from './createPainter'
import type { DocumentFrame as DocumentFrameType } from './types'

/** How long after a touch a link may open: a script alone leads nobody away. */
const PRESS_MS = 2000

/** The document's own address; Android does not ask for it, iOS does. */
const OWN = /^about:(blank|srcdoc)(#|$)/

/**
 * What a server would say along with such a page. It comes first: the document's own rules may stand in a comment, or
 * behind a script.
 */
const rules = (scripts: string) =>
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src ${scripts}; style-src 'unsafe-inline'; img-src data: https:; font-src data:; connect-src 'none'; base-uri 'none'; form-action 'none'">`

/** The page itself may always run scripts: without, it could not be drawn for a picture. The rules forbid its own. */
const sealed = (html: string, hasScripts: boolean) =>
  hasScripts ? walled(html, rules("'unsafe-inline' 'unsafe-eval' *")) : behind(rules("'none'"), html)

/** How a picture is told from what the document says. */
const PICTURE = 'picture of the document '

const WALLED: WebViewProps = {
  allowFileAccess: false,
  allowFileAccessFromFileURLs: false,
  allowUniversalAccessFromFileURLs: false,
  domStorageEnabled: false,
  sharedCookiesEnabled: false,
  thirdPartyCookiesEnabled: false,
  geolocationEnabled: false,
  javaScriptCanOpenWindowsAutomatically: false,
  setSupportMultipleWindows: false,
  mediaCapturePermissionGrantType: 'deny',
  webviewDebuggingEnabled: false,
}

export const DocumentFrame: DocumentFrameType = (props) => {
  const { ref, html, hasScripts, canScroll = true, backgroundColor = 'transparent' } = props
  const view = useRef<WebView>(null)
  const touchedAt = useRef(0)
  const source = useMemo(() => ({ html: sealed(html, hasScripts) }), [html, hasScripts])
  const [start, setStart] = useState(0)

  const run = (script: string) => view.current?.injectJavaScript(`${script}\n;true`)
  const [painter] = useState(() =>
    createPainter(run, `(picture) => ReactNativeWebView.postMessage(${JSON.stringify(PICTURE)} + picture)`),
  )
  useImperativeHandle(ref, () => ({
    run,
    takePicture: (needsContent) => painter.takePicture(props.backgroundColor, needsContent),
  }))

  const mayLoad: WebViewProps['onShouldStartLoadWithRequest'] = ({ url }) => {
    if (OWN.test(url)) return true
    if (Date.now() - touchedAt.current < PRESS_MS) props.onLink?.(url)
    return false
  }
  // Android does not wait long for the answer above. While the app is busy a page can get away: it begins anew.
  const bringBack: WebViewProps['onLoadStart'] = ({ nativeEvent }) => {
    if (/^https?:/i.test(nativeEvent.url)) setStart((count) => count + 1)
  }
  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchStart={() => {
        touchedAt.current = Date.now()
      }}
    >
      <WebView
        {...WALLED}
        key={start}
        ref={view}
        source={source}
        originWhitelist={['*']}
        accessibilityLabel={props.title}
        javaScriptEnabled
        scrollEnabled={canScroll}
        bounces={canScroll}
        overScrollMode={canScroll ? 'always' : 'never'}
        onLoadStart={bringBack}
        onLoad={() => props.onLoad?.()}
        onMessage={({ nativeEvent: { data } }) => {
          if (data.startsWith(PICTURE)) painter.hear(data.slice(PICTURE.length))
          else props.onMessage?.(data)
        }}
        onShouldStartLoadWithRequest={mayLoad}
        style={[STEADY, { backgroundColor }]}
      />
    </View>
  )
}
