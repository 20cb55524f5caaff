import { createAnswer } from '@/foundation/navigation/createAnswer'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import type { CutPicture } from '@/platform/image-crop'

export type CropRequest = {
  path: string
  /** Size of the result in pixels. The frame has the same aspect ratio. */
  width: number
  height: number
  /** Shows the frame as a circle; the result stays square. */
  isRound: boolean
  title: TextKey
}

export const cropAnswer = createAnswer<CutPicture>()

/** Lets the user crop a picture. Returns undefined on cancel. Rejects if the file is not a picture. */
export const cropPicture = (request: CropRequest) => cropAnswer.askFor(() => navigate('cropPicture', request))
