import { createAnswer } from '@/foundation/navigation/createAnswer'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import type { CutPicture } from '@/platform/image-crop'

export type CropRequest = {
  path: string
  /** Of the result, in pixels; the frame has the same shape. */
  width: number
  height: number
  /** Shows the frame as a circle; the result stays square. */
  isRound: boolean
  title: TextKey
}

export const cropAnswer = createAnswer<CutPicture>()

/** Lets the person choose a part of a picture; nothing when they cancel. Fails for a file that is no picture. */
export const cropPicture = (request: CropRequest) => cropAnswer.askFor(() => navigate('cropPicture', request))
