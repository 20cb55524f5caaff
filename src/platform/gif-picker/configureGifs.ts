import { GiphyDialog, GiphySDK, GiphyThemePreset } from '@giphy/react-native-sdk'
import { buildConstants } from '@/platform/build-constants'
import { device } from '@/platform/device'

const key = device.os === 'ios' ? buildConstants.GIPHY_API_KEY_IOS : buildConstants.GIPHY_API_KEY_ANDROID

let configured = false

/** Configures the provider's library. Must be called before it renders anything. */
export function configureGifs() {
  if (configured) return
  configured = true
  GiphySDK.configure({ apiKey: key ?? '' })
  GiphyDialog.configure({ theme: GiphyThemePreset.Light })
}
