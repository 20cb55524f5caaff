import { useImperativeHandle, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { STEADY, WebView } from '@/platform/steadyWebView'
import { usePageProcess } from '@/platform/usePageProcess'
import { behind, walled } from './closeLeaks'
import { createPainter } from './createPainter'
import type { DocumentFrame as DocumentFrameType } from './types'

/** A link opens only this soon after a touch, so that a script cannot open one by itself. */
const PRESS_MS = 2000

/** The URL of the document itself. iOS asks whether it may load, Android does not. */
const OWN = /^about:(blank|srcdoc)(#|$)/

/**
 * The content security policy that a server would send as a header. It comes first, because the document
 * could disable a later one with a comment or a script.
 */
const rules = (scripts: string) =>
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src ${scripts}; style-src 'unsafe-inline'; img-src data: https:; font-src data:; connect-src 'none'; base-uri 'none'; form-action 'none'">`

/** JavaScript is always on, because pictures need it. The policy blocks the document's own scripts. */
const sealed = (html: string, hasScripts: boolean) =>
  hasScripts ? walled(html, rules("'unsafe-inline' 'unsafe-eval' *")) : behind(rules("'none'"), html)

/** Marks a message as a picture instead of a message from the document. */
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
  const { isGone, processEvents } = usePageProcess()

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
  // Android does not wait long for the answer of `mayLoad`. If the page navigates away meanwhile, reload it.
  const bringBack: WebViewProps['onLoadStart'] = ({ nativeEvent }) => {
    if (/^https?:/i.test(nativeEvent.url)) setStart((count) => count + 1)
  }
  if (isGone) return null
  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchStart={() => {
        touchedAt.current = Date.now()
      }}
    >
      <WebView
        {...WALLED}
        {...processEvents}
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
