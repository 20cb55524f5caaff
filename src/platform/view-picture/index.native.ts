import { captureRef } from 'react-native-view-shot'
import type { TakeViewPicture } from './types'

export const takeViewPicture: TakeViewPicture = async (view) => {
  const address = await captureRef(view, { format: 'png', result: 'tmpfile' })
  return decodeURIComponent(address.replace('file://', ''))
}
