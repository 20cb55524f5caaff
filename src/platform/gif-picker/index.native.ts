import { GiphyDialog, GiphyDialogEvent } from '@giphy/react-native-sdk'
import { configureGifs } from './configureGifs'
import type { GifPicker, PickedGif } from './types'

export const gifPicker: GifPicker = {
  show() {
    configureGifs()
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
