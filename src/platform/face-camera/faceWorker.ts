import './workerScope'
import 'tracking/build/tracking-min'
import 'tracking/build/data/face-min'
import type { FaceBox } from './types'

type Found = FaceBox & { total: number }
type Detector = {
  detect(
    pixels: Uint8ClampedArray,
    width: number,
    height: number,
    firstScale: number,
    growth: number,
    step: number,
    edges: number,
    known: Float64Array,
  ): Found[]
  classifiers: { face: Float64Array }
}
export type Question = { pixels: Uint8ClampedArray; width: number; height: number; isMasked: boolean }

const { ViolaJones } = (globalThis as unknown as { tracking: { ViolaJones: Detector } }).tracking

/** How many matches the detector needs to report a face. A masked face gives fewer. */
const CERTAIN = 3
const CERTAIN_MASKED = 1

addEventListener('message', ({ data }: MessageEvent<Question>) => {
  const { pixels, width, height, isMasked } = data
  const found = ViolaJones.detect(pixels, width, height, 2, 1.25, 1.5, 0.1, ViolaJones.classifiers.face)
  const faces = found.filter(({ total }) => total >= (isMasked ? CERTAIN_MASKED : CERTAIN))
  postMessage(faces.map((face) => ({ x: face.x, y: face.y, width: face.width, height: face.height })))
})
