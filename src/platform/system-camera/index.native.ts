import ImageCropPicker from 'react-native-image-crop-picker'
import type { TakePicture } from './types'

const CANCELLED = 'E_PICKER_CANCELLED'

export const takePicture: TakePicture = async ({ width, height }) => {
  try {
    const picture = await ImageCropPicker.openCamera({
      mediaType: 'photo',
      compressImageMaxWidth: width,
      compressImageMaxHeight: height,
      freeStyleCropEnabled: true,
    })
    const { path, mime, size, filename, localIdentifier } = picture
    return {
      path,
      mime,
      size,
      width: picture.width,
      height: picture.height,
      filename: filename ?? undefined,
      localId: localIdentifier ?? undefined,
    }
  } catch (error) {
    if ((error as { code?: string }).code === CANCELLED) return undefined
    throw error
  }
}
