import { clipboard } from '@/platform/clipboard'
import { readFile } from '@/platform/files/storedFiles'
import { showBanner } from '@/platform/showBanner'
import type { Sharing } from './types'

export const share: Sharing = {
  shareText: async ({ title, message, url }) => {
    if (navigator.share) {
      await navigator.share({ title, text: message, url }).catch((error) => {
        if (error?.name !== 'AbortError') throw error // closing the sheet is no failure
      })
      return
    }
    const text = [message, url].filter(Boolean).join('\n')
    await clipboard.copyText(text)
    showBanner(title || 'Copied', text)
  },
  shareFile: async (uri, name) => {
    const link = document.createElement('a')
    const address = URL.createObjectURL(await readFile(uri))
    link.href = address
    link.download = name
    link.click()
    // By then the browser has saved the file.
    setTimeout(() => URL.revokeObjectURL(address), 60_000)
  },
}
