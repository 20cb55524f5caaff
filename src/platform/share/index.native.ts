import { shareAsync } from 'expo-sharing'
import { Platform, Share } from 'react-native'
import type { Sharing } from './types'

export const share: Sharing = {
  shareText: async ({ title, message, url }) => {
    // `message` may be missing here. An iPhone would share an empty one as a text beside the URL.
    if (Platform.OS === 'ios' && url) await Share.share({ title, message, url })
    // Android's share sheet has no separate field for a URL.
    else await Share.share({ title, message: [message, url].filter(Boolean).join('\n') })
  },
  shareFile: (uri, name, mime) => shareAsync(uri, { dialogTitle: name, mimeType: mime }),
}
