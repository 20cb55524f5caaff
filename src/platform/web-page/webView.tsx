import { useImperativeHandle, useRef } from 'react'
import { WebView } from 'react-native-webview'
import { STEADY } from '@/platform/steadyWebView'
import { usePageProcess } from '@/platform/usePageProcess'
import type { WebPage as WebPageType } from './types'

export const WebPage: WebPageType = ({ ref, url, mayLoad, renderLoading, renderError }) => {
  const view = useRef<WebView>(null)
  const { isGone, restart, processEvents } = usePageProcess()
  useImperativeHandle(ref, () => ({ reload: () => (view.current ? view.current.reload() : restart()) }))
  if (isGone) return renderError()
  return (
    <WebView
      {...processEvents}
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
