import { shareAsync } from 'expo-sharing'
import { Platform, Share } from 'react-native'
import type { Sharing } from './types'

export const share: Sharing = {
  shareText: async ({ title, message, url }) => {
    // Android's share sheet has no separate field for a URL.
    const text = Platform.OS === 'ios' ? message : [message, url].filter(Boolean).join('\n')
    await Share.share({ title, message: text ?? '', url })
  },
  shareFile: (uri, name, mime) => shareAsync(uri, { dialogTitle: name, mimeType: mime }),
}
