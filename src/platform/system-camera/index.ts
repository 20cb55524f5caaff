import { closeLens, openLens } from '@/platform/camera/lens'
import { drawElement } from '@/platform/drawElement'
import { drawFrame } from '@/platform/drawFrame'
import { showFullScreen } from '@/platform/showFullScreen'
import type { TakePicture } from './types'

const LENS = { width: 1920, height: 1080 }

const drawButton = (sign: string, label: string, style: Partial<CSSStyleDeclaration> = {}) => {
  const button = drawElement(
    'button',
    {
      width: '48px',
      height: '48px',
      border: '0',
      borderRadius: '24px',
      fontSize: '22px',
      color: '#fff',
      background: 'rgba(255, 255, 255, 0.2)',
      cursor: 'pointer',
      ...style,
    },
    sign,
  )
  button.setAttribute('aria-label', label)
  return button
}

/** A phone's camera app: take a picture, look at it, keep it or take another. */
export const takePicture: TakePicture = async (largest, labels) => {
  const stream = await openLens('back', LENS)
  const view = drawElement('video', { flex: '1', minHeight: '0', width: '100%', objectFit: 'contain' })
  Object.assign(view, { autoplay: true, muted: true, playsInline: true, srcObject: stream })

  const cancel = drawButton('✕', labels.cancel)
  const shutter = drawButton('', labels.take, {
    width: '72px',
    height: '72px',
    border: '4px solid #8c8c8c',
    borderRadius: '36px',
    background: '#fff',
  })
  const again = drawButton('↻', labels.again, { visibility: 'hidden' })
  const keep = drawButton('✓', labels.use, {
    display: 'none',
    width: '72px',
    height: '72px',
    borderRadius: '36px',
    background: '#fa541c',
  })
  const show = (isTaken: boolean) => {
    shutter.style.display = isTaken ? 'none' : 'block'
    keep.style.display = isTaken ? 'block' : 'none'
    again.style.visibility = isTaken ? 'visible' : 'hidden'
  }
  shutter.addEventListener('click', () => {
    if (!view.videoWidth) return
    view.pause()
    show(true)
  })
  again.addEventListener('click', () => {
    view.play()
    show(false)
  })

  const dialog = showFullScreen(
    labels.take,
    { background: '#000' },
    view,
    drawElement(
      'div',
      { display: 'flex', alignItems: 'center', justifyContent: 'space-between', padding: '24px 32px' },
      cancel,
      shutter,
      keep,
      again,
    ),
  )

  try {
    const isKept = await new Promise<boolean>((resolve) => {
      keep.addEventListener('click', () => resolve(true))
      cancel.addEventListener('click', () => resolve(false))
      dialog.addEventListener('cancel', () => resolve(false))
      window.addEventListener('popstate', () => resolve(false), { once: true })
    })
    if (!isKept) return undefined
    const { blob, width, height } = await drawFrame(view, largest)
    const path = URL.createObjectURL(blob)
    return { path, mime: blob.type, size: blob.size, width, height, filename: `IMG_${Date.now()}.jpg` }
  } finally {
    closeLens(stream)
    dialog.remove()
  }
}
