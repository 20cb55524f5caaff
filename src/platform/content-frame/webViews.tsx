import { applicationId } from 'expo-application'
import { useState } from 'react'
import { WebView, type WebViewProps } from 'react-native-webview'
import { STEADY } from '@/platform/steadyWebView'
import type { ContentFrame as ContentFrameType, PlayerFrame as PlayerFrameType } from './types'

const calm: WebViewProps = { bounces: false, overScrollMode: 'never', allowsFullscreenVideo: true }
const heights = new Map<string, number>()

// Does the same as public/content-frame.js does in a browser.
const SCRIPT = `(function () {
  var send = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)) }
  document.querySelectorAll('[data-style]').forEach(function (element) { element.style.cssText = element.dataset.style })
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a[href]')
    if (!link) return
    event.preventDefault()
    send({ link: link.getAttribute('href') })
  })
  new ResizeObserver(function () { send({ height: Math.ceil(document.body.scrollHeight) }) }).observe(document.body)
})(); true`

export const ContentFrame: ContentFrameType = ({ html, title, css, width, expectedHeight, onLink }) => {
  const [height, setHeight] = useState(heights.get(html) ?? expectedHeight)
  const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><style>${css}</style>`
  return (
    <WebView
      {...calm}
      originWhitelist={['about:*']}
      accessibilityLabel={title}
      source={{ html: `<!DOCTYPE html><html><head>${head}</head><body>${html}</body></html>` }}
      injectedJavaScript={SCRIPT}
      onMessage={({ nativeEvent }) => {
        const { link, height: measured } = JSON.parse(nativeEvent.data)
        if (link) onLink(link)
        if (!measured) return
        heights.set(html, measured)
        setHeight(measured)
      }}
      style={[STEADY, { width, height }]}
    />
  )
}

/** Video players refuse pages that send no referrer. An app sends its application id. */
const headers = { Referer: `https://${applicationId?.toLowerCase()}` }

export const PlayerFrame: PlayerFrameType = ({ src, title, width, height }) => (
  <WebView
    {...calm}
    originWhitelist={['http://*', 'https://*']}
    accessibilityLabel={title}
    source={{ uri: src, headers }}
    style={[STEADY, { width, height }]}
  />
)
