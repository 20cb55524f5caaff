import { type CSSProperties, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { staying, walled } from './closeLeaks'
import { createPainter } from './createPainter'
import type { DocumentFrame as DocumentFrameType } from './types'

type Page = {
  id: number
  source: string
  html: string
  hasScripts: boolean
  /** Known to the frame and not to its document, which could claim a press that never was. */
  key: string
}
/** What a frame says. It may be anything: the document itself can speak too. */
type Said = Partial<Record<'ready' | 'loaded' | 'left' | 'text' | 'link' | 'key' | 'picture', unknown>> | null

/** Served with a policy of its own; it turns into the document that it is sent. */
const FRAME = '/document-frame.html'
/** A page that leaves any sooner would do so again and again. */
const SETTLED_MS = 1000
/** More than these in a second hold up the app. */
const MOST_MESSAGES = 200

let count = 0

export const DocumentFrame: DocumentFrameType = (props) => {
  const { ref, html, backgroundColor } = props
  const [start, setStart] = useState(0)
  /** The document whose scripts did harm: it is shown without them. */
  const [tamed, setTamed] = useState<string>()
  const hasScripts = props.hasScripts && tamed !== html
  // Each document needs a fresh frame, since the policies of those before it would stay. The last one is seen until
  // the next has loaded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that has led its frame away begins anew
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
  // Before the frame can speak.
  useLayoutEffect(() => {
    let isSent = false
    let second = 0
    let messages = 0
    const hear = ({ source, data }: MessageEvent<Said>) => {
      const window = frame.current?.contentWindow
      // Nobody is there any more whom this message could name as its source.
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
      // Once: whoever asks again is the document, and would read its own key.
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
      // Forms send nothing anywhere, but pages hear their buttons.
      sandbox="allow-scripts allow-forms"
      scrolling={canScroll ? undefined : 'no'}
      style={style}
    />
  )
}

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }
