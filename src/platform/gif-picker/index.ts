import { drawElement } from '@/platform/drawElement'
import { platformUrl } from '@/platform/postToBackend'
import type { GifPicker, PickedGif } from './types'

type Gif = PickedGif['media']

const SEARCH_PAUSE_MS = 300

const dismissals = new Set<() => void>()
const selections = new Set<(event: PickedGif) => void>()
let dialog: HTMLDialogElement | undefined

const listen = <Listener>(listeners: Set<Listener>, listener: Listener) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function close() {
  dialog?.close()
  dialog?.remove()
  dialog = undefined
}

function dismiss() {
  close()
  for (const listener of [...dismissals]) listener()
}

function drawGif(gif: Gif) {
  const picture = drawElement('img', {
    display: 'block',
    width: '100%',
    borderRadius: '8px',
    backgroundColor: '#f0f0f0',
    aspectRatio: String(gif.aspectRatio),
  })
  picture.src = gif.url
  picture.alt = gif.id
  const button = drawElement(
    'button',
    {
      display: 'block',
      width: '100%',
      border: '0',
      padding: '0',
      marginBottom: '8px',
      background: 'none',
      breakInside: 'avoid',
      cursor: 'pointer',
    },
    picture,
  )
  button.addEventListener('click', () => {
    for (const listener of [...selections]) listener({ media: gif })
  })
  return button
}

function open() {
  const search = drawElement('input', {
    flex: '1',
    minWidth: '0',
    height: '40px',
    border: '0',
    borderRadius: '20px',
    padding: '0 16px',
    fontSize: '16px',
    backgroundColor: '#f4f4f4',
    outlineColor: '#bfbfbf',
  })
  search.type = 'search'
  search.placeholder = 'GIF'
  search.setAttribute('aria-label', 'GIF')
  const closeButton = drawElement(
    'button',
    { width: '40px', height: '40px', border: '0', background: 'none', fontSize: '20px', cursor: 'pointer' },
    '✕',
  )
  closeButton.setAttribute('aria-label', '✕')
  // Otherwise the search field gets the focus, and its keyboard covers the pictures.
  closeButton.autofocus = true
  closeButton.addEventListener('click', dismiss)
  const grid = drawElement('div', {
    flex: '1',
    overflowY: 'auto',
    marginTop: '12px',
    columnCount: '2',
    columnGap: '8px',
  })

  let asked = 0
  const load = async () => {
    asked += 1
    const request = asked
    let content: (Node | string)[]
    try {
      const answer = await fetch(`${platformUrl('gifs')}?search=${encodeURIComponent(search.value.trim())}`)
      if (!answer.ok) throw new Error(String(answer.status))
      const gifs: Gif[] = await answer.json()
      content = gifs.length ? gifs.map(drawGif) : ['∅']
    } catch {
      const retry = drawElement('button', { border: '0', background: 'none', fontSize: '28px' }, '↻')
      retry.setAttribute('aria-label', '↻')
      retry.addEventListener('click', load)
      content = [retry]
    }
    if (request === asked) grid.replaceChildren(...content)
  }
  let pause: ReturnType<typeof setTimeout> | undefined
  search.addEventListener('input', () => {
    clearTimeout(pause)
    pause = setTimeout(load, SEARCH_PAUSE_MS)
  })
  load()

  const shown = drawElement(
    'dialog',
    {
      position: 'fixed',
      inset: 'auto 0 0',
      display: 'flex',
      flexDirection: 'column',
      width: '100%',
      maxWidth: '100%',
      height: '85%',
      margin: '0',
      border: '0',
      borderRadius: '16px 16px 0 0',
      padding: '12px 16px 0',
      backgroundColor: '#fff',
    },
    drawElement('div', { display: 'flex', gap: '4px' }, search, closeButton),
    grid,
  )
  shown.dataset.testid = 'gif-picker'
  shown.addEventListener('cancel', (event) => {
    event.preventDefault()
    dismiss()
  })
  shown.addEventListener('click', (event) => event.target === shown && event.offsetY < 0 && dismiss())
  document.body.append(shown)
  shown.showModal()
  return shown
}

/** The pictures come from the local back end. */
export const gifPicker: GifPicker = {
  show() {
    dialog ??= open()
  },
  hide: close,
  onDismissed: (listener) => listen(dismissals, listener),
  onSelected: (listener) => listen(selections, listener),
}
