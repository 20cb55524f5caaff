import { applicationId } from 'expo-application'
import { useState } from 'react'
import { View } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { openUrl } from '@/platform/open-url'
import { STEADY, WebView } from '@/platform/steadyWebView'
import { usePageProcess } from '@/platform/usePageProcess'
import type { ContentFrame as ContentFrameType, PlayerFrame as PlayerFrameType } from './types'

const calm: WebViewProps = { bounces: false, overScrollMode: 'never', allowsFullscreenVideo: true }
const heights = new Map<string, number>()

/**
 * Loads only URLs that match. `originWhitelist` would pass all others to the system, which opens them without a
 * tap, even links to this app.
 */
const loadsOnly = (allowed: RegExp): WebViewProps => ({
  originWhitelist: ['*'],
  onShouldStartLoadWithRequest: ({ url }) => allowed.test(url),
})

function Frame(props: WebViewProps) {
  const { isGone, processEvents } = usePageProcess()
  return isGone ? <View style={props.style} /> : <WebView {...calm} {...props} {...processEvents} />
}

// Does the same as public/content-frame.js does in a browser. It is part of the page, because Android runs
// `injectedJavaScript` only after all pictures have loaded. Until then the table would be cut off.
const SCRIPT = `addEventListener('DOMContentLoaded', function () {
  var send = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)) }
  document.querySelectorAll('[data-style]').forEach(function (element) { element.style.cssText = element.dataset.style })
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a[href]')
    if (!link) return
    event.preventDefault()
    send({ link: link.getAttribute('href') })
  })
  new ResizeObserver(function () { send({ height: Math.ceil(document.body.scrollHeight) }) }).observe(document.body)
})`

export const ContentFrame: ContentFrameType = ({ html, title, css, width, expectedHeight, onLink }) => {
  const [height, setHeight] = useState(heights.get(html) ?? expectedHeight)
  const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><style>${css}</style><script>${SCRIPT}</script>`
  return (
    <Frame
      {...loadsOnly(/^about:/)}
      accessibilityLabel={title}
      source={{ html: `<!DOCTYPE html><html><head>${head}</head><body>${html}</body></html>` }}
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

/**
 * Video players refuse pages that send no referrer. An app sends its application id, here with the scheme of the
 * player, because an https page cannot embed an http one.
 */
const ownPage = (src: string) => `${src.split(':')[0]}://${applicationId?.toLowerCase()}/`
const escapeAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;')

/**
 * On Android, the main page of a web view may use the camera and the microphone as soon as the app may. A frame
 * of another site may not, unless its `allow` names them.
 */
const playerPage = (src: string) => `<!DOCTYPE html><meta name="viewport" content="width=device-width">
<iframe src="${escapeAttribute(src)}" allowfullscreen allow="encrypted-media; fullscreen; picture-in-picture"
  sandbox="allow-scripts allow-same-origin allow-presentation allow-popups"
  style="position:fixed;inset:0;width:100%;height:100%;border:0"></iframe>`

export const PlayerFrame: PlayerFrameType = ({ src, title, width, height }) => (
  <Frame
    {...loadsOnly(/^(https?|about):/)}
    accessibilityLabel={title}
    source={{ html: playerPage(src), baseUrl: ownPage(src) }}
    // A pressed link of the player, for example to the video's own page.
    onOpenWindow={({ nativeEvent: { targetUrl } }) => {
      if (/^https?:/.test(targetUrl)) openUrl(targetUrl).catch(() => undefined)
    }}
    style={[STEADY, { width, height }]}
  />
)
