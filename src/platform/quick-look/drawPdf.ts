import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs'
// The library finds the worker under this global name and then needs no separate worker script.
import * as pdfjsWorker from 'pdfjs-dist/legacy/build/pdf.worker.mjs'
import { drawElement } from '@/platform/drawElement'

Object.assign(globalThis, { pdfjsWorker })

/**
 * The library's data, which the back end serves. Without it, Chinese invoices show no words and some scans no
 * pages.
 */
const libraryData = {
  cMapUrl: '/pdfjs-dist/cmaps/',
  standardFontDataUrl: '/pdfjs-dist/standard_fonts/',
  wasmUrl: '/pdfjs-dist/wasm/',
}

/**
 * Renders the pages below each other, each one shortly before it scrolls into view. Pages out of sight are
 * emptied: an iPhone's browser allows 384 MB for all canvases together, and further pages would stay white.
 */
export async function drawPdf(file: Blob, box: HTMLElement) {
  const data = new Uint8Array(await file.arrayBuffer())
  const pdf = await getDocument({ data, verbosity: 0, ...libraryData }).promise
  const width = box.clientWidth - 24
  const near = new Set<HTMLCanvasElement>()
  const drawn = new Set<HTMLCanvasElement>()
  const draw = async (canvas: HTMLCanvasElement) => {
    const page = await pdf.getPage(Number(canvas.dataset.page))
    const scale = (width * Math.max(2, devicePixelRatio)) / page.getViewport({ scale: 1 }).width
    const viewport = page.getViewport({ scale })
    canvas.width = viewport.width
    canvas.height = viewport.height
    canvas.style.aspectRatio = `${viewport.width} / ${viewport.height}`
    await page.render({ canvas, viewport }).promise
  }
  /** One page at a time, so that a page is never emptied while it is being drawn. */
  let latest = Promise.resolve()
  const update = async (canvas: HTMLCanvasElement) => {
    if (near.has(canvas) === drawn.has(canvas)) return
    if (drawn.delete(canvas)) canvas.width = 0
    else await draw(canvas).then(() => drawn.add(canvas))
  }
  const observer = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) {
        const canvas = target as HTMLCanvasElement
        if (isIntersecting) near.add(canvas)
        else near.delete(canvas)
        latest = latest.then(() => update(canvas)).catch(() => undefined)
      }
    },
    { root: box, rootMargin: '100% 0px' },
  )
  const { width: w, height: h } = (await pdf.getPage(1)).getViewport({ scale: 1 })
  for (let number = 1; number <= pdf.numPages; number++) {
    const canvas = drawElement('canvas', {
      display: 'block',
      width: `${width}px`,
      aspectRatio: `${w} / ${h}`,
      margin: '12px auto',
      background: '#fff',
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)',
    })
    canvas.dataset.page = String(number)
    canvas.setAttribute('role', 'img')
    canvas.setAttribute('aria-label', `${number} / ${pdf.numPages}`)
    box.append(canvas)
    observer.observe(canvas)
  }
}
