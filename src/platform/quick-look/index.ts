import { drawElement } from '@/platform/drawElement'
import { readFile } from '@/platform/files/storedFiles'
import { showFullScreen } from '@/platform/showFullScreen'
import type { PreviewFile } from './types'

type Draw = (file: Blob, box: HTMLElement, address: string) => void | Promise<void>

function drawPicture(_: Blob, box: HTMLElement, address: string) {
  const picture = drawElement('img', {
    display: 'block',
    width: '100%',
    height: '100%',
    objectFit: 'contain',
  })
  picture.src = address
  picture.alt = ''
  box.append(picture)
}

async function drawText(file: Blob, box: HTMLElement) {
  // Throws for other encodings, such as those of tables that were saved in Chinese or Thai.
  const text = new TextDecoder('utf-8', { fatal: true }).decode(await file.arrayBuffer())
  const style = { margin: '0', padding: '16px', whiteSpace: 'pre-wrap', fontSize: '14px', lineHeight: '22px' }
  box.append(drawElement('pre', { ...style, overflowWrap: 'anywhere', color: '#262626' }, text))
}

async function drawPages(file: Blob, box: HTMLElement) {
  const busy = drawElement('progress', {
    display: 'block',
    width: '120px',
    margin: '40vh auto 0',
    accentColor: '#d4380d',
  })
  box.append(busy)
  const { drawPdf } = await import('./drawPdf')
  await drawPdf(file, box)
  busy.remove()
}

const drawings: [names: RegExp, draw: Draw][] = [
  [/\.pdf$/i, drawPages],
  [/\.(png|jpe?g|webp|gif)$/i, drawPicture],
  [/\.(txt|csv|xml)$/i, drawText],
]

const drawLink = (name: string, address: string, label: string, style: Partial<CSSStyleDeclaration>) => {
  const link = drawElement('a', { textDecoration: 'none', fontWeight: '600', ...style }, label)
  link.href = address
  link.download = name
  return link
}

/** Shows PDFs, pictures and texts. Other files can only be saved. */
export const previewFile: PreviewFile = async (path, onClose, labels) => {
  const name = path.split('/').pop() ?? ''
  const file = await readFile(path)
  const address = URL.createObjectURL(file)

  const offerSaving = (box: HTMLElement) => {
    const look = { padding: '12px 24px', borderRadius: '8px', color: '#fff', background: '#fa541c' }
    Object.assign(box.style, {
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      gap: '24px',
      padding: '32px',
    })
    const title = drawElement(
      'div',
      { fontSize: '16px', textAlign: 'center', overflowWrap: 'anywhere' },
      name,
    )
    box.replaceChildren(title, drawLink(name, address, labels.save, look))
  }

  const close = drawElement(
    'button',
    { width: '44px', height: '44px', border: '0', background: 'none', fontSize: '20px', cursor: 'pointer' },
    '✕',
  )
  close.setAttribute('aria-label', labels.close)
  const title = drawElement(
    'h2',
    {
      flex: '1',
      margin: '0',
      overflow: 'hidden',
      textOverflow: 'ellipsis',
      whiteSpace: 'nowrap',
      textAlign: 'center',
      fontSize: '16px',
    },
    name,
  )
  const box = drawElement('div', {
    flex: '1',
    minHeight: '0',
    overflow: 'auto',
    outline: 'none',
    background: '#f5f5f5',
  })
  // Focuses the content, so that keys scroll it at once and no button is highlighted.
  box.tabIndex = -1
  box.autofocus = true
  const dialog = showFullScreen(
    name,
    { color: '#262626', background: '#fff' },
    drawElement(
      'div',
      { display: 'flex', alignItems: 'center', gap: '8px', padding: '6px 16px 6px 4px' },
      close,
      title,
      drawLink(name, address, labels.save, { padding: '12px 0', fontSize: '14px', color: '#d4380d' }),
    ),
    box,
  )
  dialog.dataset.testid = 'file-preview'

  const remove = () => {
    window.removeEventListener('popstate', remove)
    dialog.remove()
    URL.revokeObjectURL(address)
  }
  const leave = () => {
    remove()
    onClose()
  }
  close.addEventListener('click', leave)
  dialog.addEventListener('cancel', leave)
  // The browser's Back button has already closed the screen below, so this only removes the dialog.
  window.addEventListener('popstate', remove)

  const draw = drawings.find(([names]) => names.test(name))?.[1]
  try {
    if (draw) await draw(file, box, address)
    else offerSaving(box)
  } catch {
    offerSaving(box) // the file is damaged or has the wrong extension
  }
}
