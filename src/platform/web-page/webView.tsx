import { useImperativeHandle, useRef } from 'react'
import { openUrl } from '@/platform/open-url'
import { STEADY, WebView } from '@/platform/steadyWebView'
import { usePageProcess } from '@/platform/usePageProcess'
import type { WebPage as WebPageType } from './types'

/** A web view cannot load them, and would show an error in place of the page. */
const OPENS_OUTSIDE = /^(mailto|tel|sms):/i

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
      onShouldStartLoadWithRequest={({ url: target, navigationType }) => {
        if (!OPENS_OUTSIDE.test(target)) return mayLoad()
        if (navigationType === 'click') openUrl(target).catch(() => undefined)
        return false
      }}
      style={STEADY}
    />
  )
}
