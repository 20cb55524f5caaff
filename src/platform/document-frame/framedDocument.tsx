import { type CSSProperties, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { staying, walled } from './closeLeaks'
import { createPainter } from './createPainter'
import type { DocumentFrame as DocumentFrameType } from './types'

type Page = {
  id: number
  source: string
  html: string
  hasScripts: boolean
  /** Proves that the frame's own script reported a pressed link: the document does not know the key. */
  key: string
}
/** A message from a frame. Its content is untrusted, because the document itself can send messages too. */
type Said = Partial<Record<'ready' | 'loaded' | 'left' | 'text' | 'link' | 'key' | 'picture', unknown>> | null

/** A page with a security policy of its own. It replaces itself with the document that it receives. */
const FRAME = '/document-frame.html'
/** A document that navigates away sooner than this would do so after every reload. */
const SETTLED_MS = 1000
/** More messages than this in one second would block the app. */
const MOST_MESSAGES = 200

let count = 0

export const DocumentFrame: DocumentFrameType = (props) => {
  const { ref, html, backgroundColor } = props
  const [start, setStart] = useState(0)
  /** The document whose scripts have misbehaved. It is shown without scripts. */
  const [tamed, setTamed] = useState<string>()
  const hasScripts = props.hasScripts && tamed !== html
  // Each document needs a new frame, because a frame keeps the policies of its earlier documents. The
  // previous document stays visible until the new one has loaded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `start` reloads a document that navigated away
  const page = useMemo(
    (): Page => ({
      id: ++count,
      source: html,
      html: hasScripts ? walled(html) : staying(html),
      hasScripts,
      key: crypto.getRandomValues(new Uint32Array(4)).join(),
    }),
    [html, hasScripts, start],
  )
  const [shown, setShown] = useState(page)
  const view = useRef<Window>(undefined)

  const run = (script: string) => view.current?.postMessage({ script }, '*')
  const [painter] = useState(() => createPainter(run, "(picture) => parent.postMessage({ picture }, '*')"))
  useImperativeHandle(ref, () => ({
    run,
    takePicture: (needsContent) => painter.takePicture(backgroundColor, needsContent),
  }))

  const hear = (from: Page, window: Window, said: Said) => {
    if (said?.loaded && from === page) {
      view.current = window
      setShown(page)
      props.onLoad?.()
    }
    if (window !== view.current) return
    if (typeof said?.text === 'string') props.onMessage?.(said.text)
    if (typeof said?.link === 'string' && said.key === from.key) props.onLink?.(said.link)
    if (said?.picture !== undefined) painter.hear(said.picture)
  }
  return (shown === page ? [page] : [shown, page]).map((each) => (
    <Frame
      key={each.id}
      page={each}
      title={props.title}
      canScroll={props.canScroll ?? true}
      style={{ ...fill, backgroundColor, visibility: each === shown ? 'visible' : 'hidden' }}
      onTell={hear}
      onLeave={() => setStart(start + 1)}
      onHarm={() => setTamed(each.source)}
    />
  ))
}

type FrameProps = {
  page: Page
  title: string
  canScroll: boolean
  style: CSSProperties
  onTell: (page: Page, window: Window, said: Said) => void
  onLeave: () => void
  onHarm: () => void
}

function Frame({ page, title, canScroll, style, onTell, onLeave, onHarm }: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const shownAt = useRef(Number.POSITIVE_INFINITY)
  const latest = useRef({ onTell, onLeave, onHarm })
  latest.current = { onTell, onLeave, onHarm }
  // A layout effect, so that it listens before the frame can send a message.
  useLayoutEffect(() => {
    let isSent = false
    let second = 0
    let messages = 0
    const hear = ({ source, data }: MessageEvent<Said>) => {
      const window = frame.current?.contentWindow
      // Sent while the document unloads, so the message has no source window any more. The key identifies it.
      if (data?.left === page.key) {
        const isSettled = Date.now() - shownAt.current > SETTLED_MS
        return isSettled ? latest.current.onLeave() : latest.current.onHarm()
      }
      if (!window || source !== window) return
      const now = Math.floor(Date.now() / 1000)
      messages = now === second ? messages + 1 : 0
      second = now
      if (messages > MOST_MESSAGES) return latest.current.onHarm()
      if (data?.loaded) shownAt.current = Math.min(shownAt.current, Date.now())
      if (!data?.ready) latest.current.onTell(page, window, data)
      // Only once: a second request comes from the document itself, which must not learn the key.
      else if (!isSent)
        window.postMessage({ html: page.html, hasScripts: page.hasScripts, key: page.key }, '*')
      isSent = true
    }
    window.addEventListener('message', hear)
    return () => window.removeEventListener('message', hear)
  }, [page])
  return (
    <iframe
      ref={frame}
      title={title}
      src={FRAME}
      // The policy stops forms from sending anything, but scripts need their submit events.
      sandbox="allow-scripts allow-forms"
      scrolling={canScroll ? undefined : 'no'}
      style={style}
    />
  )
}

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }
