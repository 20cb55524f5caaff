import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs'
// The library finds the worker under this global name and then needs no separate worker script.
import * as pdfjsWorker from 'pdfjs-dist/legacy/build/pdf.worker.mjs'
import { drawElement } from '@/platform/drawElement'

Object.assign(globalThis, { pdfjsWorker })

/** Renders the pages below each other, each one shortly before it scrolls into view. */
export async function drawPdf(file: Blob, box: HTMLElement) {
  const pdf = await getDocument({ data: new Uint8Array(await file.arrayBuffer()), verbosity: 0 }).promise
  const width = box.clientWidth - 24
  const drawn = new WeakSet<Element>()
  const observer = new IntersectionObserver(
    async (entries) => {
      for (const { target, isIntersecting } of entries) {
        if (!isIntersecting || drawn.has(target)) continue
        drawn.add(target)
        const canvas = target as HTMLCanvasElement
        const page = await pdf.getPage(Number(canvas.dataset.page))
        const scale = (width * Math.max(2, devicePixelRatio)) / page.getViewport({ scale: 1 }).width
        const viewport = page.getViewport({ scale })
        canvas.width = viewport.width
        canvas.height = viewport.height
        canvas.style.aspectRatio = `${viewport.width} / ${viewport.height}`
        await page.render({ canvas, viewport }).promise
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
