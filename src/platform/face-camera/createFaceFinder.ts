import type { Question } from './faceWorker'
import type { FaceBox } from './types'

/** Finds faces in a worker, so that the page stays responsive. Handles one picture at a time. */
export function createFaceFinder() {
  let worker: Worker | undefined
  const close = () => {
    worker?.terminate()
    worker = undefined
  }
  const find = (picture: ImageData, isMasked: boolean) =>
    new Promise<FaceBox[]>((resolve, reject) => {
      worker ??= new Worker(new URL('./faceWorker', window.location.href))
      worker.onmessage = ({ data }) => resolve(data)
      worker.onerror = () => {
        close() // the next picture starts a new worker
        reject(new Error('The face detector does not run'))
      }
      const { data: pixels, width, height } = picture
      const question: Question = { pixels, width, height, isMasked }
      worker.postMessage(question, [pixels.buffer])
    })
  return { find, close }
}
