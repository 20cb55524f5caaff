import { GiphyDialog, GiphyDialogEvent, GiphySDK, GiphyThemePreset } from '@giphy/react-native-sdk'
import { buildConstants } from '@/platform/build-constants'
import { device } from '@/platform/device'
import type { GifPicker, PickedGif } from './types'

const key = device.os === 'ios' ? buildConstants.GIPHY_API_KEY_IOS : buildConstants.GIPHY_API_KEY_ANDROID

let configured = false
function configure() {
  if (configured) return
  configured = true
  GiphySDK.configure({ apiKey: key ?? '' })
  GiphyDialog.configure({ theme: GiphyThemePreset.Light })
}

export const gifPicker: GifPicker = {
  show() {
    configure()
    GiphyDialog.show()
  },
  hide: () => GiphyDialog.hide(),
  onDismissed(listener) {
    const subscription = GiphyDialog.addListener(GiphyDialogEvent.Dismissed, listener)
    return () => subscription.remove()
  },
  onSelected(listener) {
    const subscription = GiphyDialog.addListener(GiphyDialogEvent.MediaSelected, (event: PickedGif) =>
      listener(event),
    )
    return () => subscription.remove()
  },
}
