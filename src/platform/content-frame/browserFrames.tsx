import { useEffect, useRef, useState } from 'react'
import type { ContentFrame as ContentFrameType, PlayerFrame as PlayerFrameType } from './types'

const heights = new Map<string, number>()
const escapeAttribute = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;')

/**
 * The frame has an origin of its own but inherits the page's security policy, so the only script that runs in
 * it is /content-frame.js. That script applies the styles and reports the height and pressed links.
 */
export const ContentFrame: ContentFrameType = ({ html, title, css, width, expectedHeight, onLink }) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const [height, setHeight] = useState(heights.get(html) ?? expectedHeight)
  const press = useRef(onLink)
  press.current = onLink

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (!frame.current || source !== frame.current.contentWindow) return
      if (typeof data?.link === 'string') press.current(data.link)
      if (typeof data?.height === 'number') {
        heights.set(html, data.height)
        setHeight(data.height)
      }
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [html])

  const head = `<meta charset="utf-8"><link rel="stylesheet" href="/fonts.css"><meta name="content-css" content="${escapeAttribute(css)}"><script src="/content-frame.js"></script>`
  return (
    <iframe
      ref={frame}
      title={title}
      sandbox="allow-scripts"
      srcDoc={`<!DOCTYPE html><html><head>${head}</head><body>${html}</body></html>`}
      style={{ display: 'block', border: 0, width, height }}
    />
  )
}

const isOwnPage = (src: string) => new URL(src, location.href).origin === location.origin

export const PlayerFrame: PlayerFrameType = ({ src, title, width, height }) => (
  <iframe
    title={title}
    src={src}
    // Players need the storage of their own site. This site's pages get none: its storage has the session.
    sandbox={`allow-scripts allow-presentation${isOwnPage(src) ? '' : ' allow-same-origin'}`}
    allow="encrypted-media; fullscreen; picture-in-picture"
    allowFullScreen
    loading="lazy"
    referrerPolicy="strict-origin-when-cross-origin"
    style={{ display: 'block', border: 0, width, height }}
  />
)
