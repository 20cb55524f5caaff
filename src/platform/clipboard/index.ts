import type { Clipboard } from './types'

export const clipboard: Clipboard = {
  copyText: async (text) => {
    if (navigator.clipboard) return navigator.clipboard.writeText(text)
    // `navigator.clipboard` is undefined on pages without https.
    const field = document.createElement('textarea')
    field.value = text
    document.body.append(field)
    field.select()
    const isCopied = document.execCommand('copy')
    field.remove()
    if (!isCopied) throw new Error('The browser did not allow copying')
  },
  readText: async () => (await navigator.clipboard?.readText()) ?? '',
}
