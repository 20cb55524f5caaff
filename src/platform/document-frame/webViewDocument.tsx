import { useImperativeHandle, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { captureRef } from 'react-native-view-shot'
import { WebView, type WebViewProps } from 'react-native-webview'
import type { DocumentFrame as DocumentFrameType } from './types'

/** How long after a touch a link may open: a script alone leads nobody away. */
const PRESS_MS = 2000

/** The document's own address; Android does not ask for it, iOS does. */
const OWN = /^about:(blank|srcdoc)(#|$)/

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
  const source = useMemo(() => ({ html }), [html])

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
        ref={view}
        source={source}
        originWhitelist={['*']}
        accessibilityLabel={props.title}
        javaScriptEnabled={hasScripts}
        scrollEnabled={canScroll}
        bounces={canScroll}
        overScrollMode={canScroll ? 'always' : 'never'}
        onLoad={() => props.onLoad?.()}
        onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data)}
        onShouldStartLoadWithRequest={mayLoad}
        style={{ backgroundColor }}
      />
    </View>
  )
}
