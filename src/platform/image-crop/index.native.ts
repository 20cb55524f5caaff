import ImageCropPicker from 'react-native-image-crop-picker'
import type { CropPicture } from './types'

const CANCELLED = 'E_PICKER_CANCELLED'

export const cropPicture: CropPicture = async ({
  path,
  width,
  height,
  isRound,
  title,
  confirmLabel,
  cancelLabel,
}) => {
  try {
    const picture = await ImageCropPicker.openCropper({
      mediaType: 'photo',
      path,
      width,
      height,
      cropping: true,
      cropperCircleOverlay: isRound,
      cropperToolbarTitle: title,
      cropperChooseText: confirmLabel,
      cropperCancelText: cancelLabel,
    })
    return { path: picture.path, mime: picture.mime, filename: picture.filename ?? undefined }
  } catch (error) {
    if ((error as { code?: string }).code === CANCELLED) return undefined
    throw error
  }
}
