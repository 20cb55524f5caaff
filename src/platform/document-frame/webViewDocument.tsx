import { useImperativeHandle, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { captureRef } from 'react-native-view-shot'
import { WebView, type WebViewProps } from 'react-native-webview'
import { walled } from './closeLeaks'
import type { DocumentFrame as DocumentFrameType } from './types'

/** How long after a touch a link may open: a script alone leads nobody away. */
const PRESS_MS = 2000

/** The document's own address; Android does not ask for it, iOS does. */
const OWN = /^about:(blank|srcdoc)(#|$)/

/**
 * What a server would say along with such a page. It comes first: the document's own rules may stand in a comment, or
 * behind a script.
 */
const RULES = `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src 'unsafe-inline' 'unsafe-eval' *; style-src 'unsafe-inline'; img-src data: https:; font-src data:; connect-src 'none'; base-uri 'none'; form-action 'none'">`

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
  const box = useRef<View>(null)
  const view = useRef<WebView>(null)
  const touchedAt = useRef(0)
  const source = useMemo(() => ({ html: walled(html, RULES) }), [html])
  const [start, setStart] = useState(0)

  useImperativeHandle(ref, () => ({
    run: (script) => view.current?.injectJavaScript(`${script}\n;true`),
    takePicture: async () => {
      const address = await captureRef(box, { format: 'png', result: 'tmpfile' })
      return decodeURIComponent(address.replace('file://', ''))
    },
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
      ref={box}
      collapsable={false}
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
        javaScriptEnabled={hasScripts}
        scrollEnabled={canScroll}
        bounces={canScroll}
        overScrollMode={canScroll ? 'always' : 'never'}
        onLoadStart={bringBack}
        onLoad={() => props.onLoad?.()}
        onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data)}
        onShouldStartLoadWithRequest={mayLoad}
        style={{ backgroundColor }}
      />
    </View>
  )
}
