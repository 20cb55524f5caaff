import { useImperativeHandle, useRef } from 'react'
import { WebView } from 'react-native-webview'
import { STEADY } from '@/platform/steadyWebView'
import type { WebPage as WebPageType } from './types'

export const WebPage: WebPageType = ({ ref, url, mayLoad, renderLoading, renderError }) => {
  const view = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }))
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      originWhitelist={['*']}
      javaScriptEnabled
      scalesPageToFit
      webviewDebuggingEnabled={false}
      startInLoadingState
      renderLoading={renderLoading}
      renderError={renderError}
      onShouldStartLoadWithRequest={mayLoad}
      style={STEADY}
    />
  )
}
