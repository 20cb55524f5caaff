import { Linking } from 'react-native'
import { isSafeUrl } from './isSafeUrl'
import type { OpenUrl } from './types'

export { isSafeUrl } from './isSafeUrl'

export const openUrl: OpenUrl = async (url) => {
  if (!isSafeUrl(url)) throw new Error('This address may not be opened')
  await Linking.openURL(url)
}
