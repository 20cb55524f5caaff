import { drawElement } from '@/platform/drawElement'
import { showFullScreen } from '@/platform/showFullScreen'
import type { CropPicture, CropRequest } from './types'

const MOST_ZOOM = 4
const SPACE_AROUND = { x: 32, y: 200 }

const loadPicture = (path: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const picture = new Image()
    picture.onload = () => resolve(picture)
    picture.onerror = () => reject(new Error('The picture cannot be read'))
    picture.src = path
  })

/** The picture behind a frame: it always fills the frame, and can be moved and enlarged. */
function createStage(picture: HTMLImageElement, { width, height, isRound }: CropRequest) {
  const fit = Math.min(
    (window.innerWidth - SPACE_AROUND.x) / width,
    (window.innerHeight - SPACE_AROUND.y) / height,
  )
  const frame = { width: width * fit, height: height * fit }
  const filling = Math.max(frame.width / picture.naturalWidth, frame.height / picture.naturalHeight)
  // The picture's top left corner, seen from that of the frame.
  const place = { x: 0, y: 0, scale: filling }

  const moveTo = (x: number, y: number) => {
    place.x = Math.min(0, Math.max(frame.width - picture.naturalWidth * place.scale, x))
    place.y = Math.min(0, Math.max(frame.height - picture.naturalHeight * place.scale, y))
    picture.style.transform = `translate(${place.x}px, ${place.y}px) scale(${place.scale})`
  }
  /** Enlarges around the middle of the frame. */
  const zoomTo = (zoom: number) => {
    const ratio = (filling * zoom) / place.scale
    place.scale *= ratio
    const [middleX, middleY] = [frame.width / 2, frame.height / 2]
    moveTo(middleX - (middleX - place.x) * ratio, middleY - (middleY - place.y) * ratio)
  }

  Object.assign(picture.style, {
    position: 'absolute',
    left: '0',
    top: '0',
    maxWidth: 'none',
    transformOrigin: '0 0',
    pointerEvents: 'none',
  })
  const edge = drawElement('div', {
    position: 'absolute',
    inset: '0',
    borderRadius: isRound ? '50%' : '0',
    boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.6), inset 0 0 0 1px rgba(255, 255, 255, 0.8)',
    pointerEvents: 'none',
  })
  const element = drawElement(
    'div',
    {
      position: 'relative',
      width: `${frame.width}px`,
      height: `${frame.height}px`,
      touchAction: 'none',
      cursor: 'grab',
    },
    picture,
    edge,
  )
  let finger = { x: 0, y: 0 }
  element.addEventListener('pointerdown', ({ pointerId, clientX, clientY }) => {
    element.setPointerCapture(pointerId)
    finger = { x: clientX, y: clientY }
  })
  element.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => {
    if (!element.hasPointerCapture(pointerId)) return
    moveTo(place.x + clientX - finger.x, place.y + clientY - finger.y)
    finger = { x: clientX, y: clientY }
  })
  moveTo(
    (frame.width - picture.naturalWidth * filling) / 2,
    (frame.height - picture.naturalHeight * filling) / 2,
  )

  const cut = () =>
    new Promise<string>((resolve, reject) => {
      const canvas = document.createElement('canvas')
      Object.assign(canvas, { width, height })
      const seen = { width: frame.width / place.scale, height: frame.height / place.scale }
      canvas
        .getContext('2d')
        ?.drawImage(
          picture,
          -place.x / place.scale,
          -place.y / place.scale,
          seen.width,
          seen.height,
          0,
          0,
          width,
          height,
        )
      canvas.toBlob(
        (blob) =>
          blob ? resolve(URL.createObjectURL(blob)) : reject(new Error('The picture cannot be cut')),
        'image/jpeg',
        0.9,
      )
    })
  return { element, zoomTo, cut }
}

const drawButton = (label: string, isMain: boolean) =>
  drawElement(
    'button',
    {
      flex: '1',
      minHeight: '44px',
      border: '0',
      borderRadius: '8px',
      fontSize: '15px',
      fontWeight: '600',
      color: '#fff',
      background: isMain ? '#fa541c' : 'rgba(255, 255, 255, 0.16)',
      cursor: 'pointer',
    },
    label,
  )

export const cropPicture: CropPicture = async (request) => {
  const picture = await loadPicture(request.path)
  const stage = createStage(picture, request)

  const zoom = drawElement('input', { width: '200px', accentColor: '#fa541c', zIndex: '1' })
  Object.assign(zoom, { type: 'range', min: '1', max: String(MOST_ZOOM), step: '0.01', value: '1' })
  zoom.setAttribute('aria-label', '+ / −')
  zoom.addEventListener('input', () => stage.zoomTo(Number(zoom.value)))
  stage.element.addEventListener('wheel', (event) => {
    event.preventDefault()
    zoom.value = String(Number(zoom.value) - event.deltaY / 500)
    stage.zoomTo(Number(zoom.value))
  })

  const cancel = drawButton(request.cancelLabel, false)
  const confirm = drawButton(request.confirmLabel, true)
  const dialog = showFullScreen(
    request.title,
    {
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: '16px',
      overflow: 'hidden',
      color: '#fff',
      background: '#141414',
    },
    drawElement('h2', { margin: '0', fontSize: '17px', lineHeight: '28px', zIndex: '1' }, request.title),
    stage.element,
    zoom,
    drawElement('div', { display: 'flex', gap: '12px', width: '100%', zIndex: '1' }, cancel, confirm),
  )

  try {
    const isConfirmed = await new Promise<boolean>((resolve) => {
      cancel.addEventListener('click', () => resolve(false))
      confirm.addEventListener('click', () => resolve(true))
      dialog.addEventListener('cancel', () => resolve(false))
    })
    return isConfirmed ? { path: await stage.cut(), mime: 'image/jpeg' } : undefined
  } finally {
    dialog.remove()
  }
}
