import { createAnswer } from '@/foundation/navigation/createAnswer'
import { push } from '@/foundation/navigation/navigationService'
import type { describeCapture } from './captureRecord'

export const photoAnswer = createAnswer<Awaited<ReturnType<typeof describeCapture>>>()

/** Opens the camera for one photo. Returns undefined if the user closes it without taking one. */
export const takePhoto = () => photoAnswer.askFor(() => push('inAppCamera', { onlyPhoto: true }))
