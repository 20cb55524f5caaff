const UNSAFE = [
  'javascript:',
  'vbscript:',
  'data:',
  'blob:',
  'file:',
  'filesystem:',
  'content:',
  'intent:',
  'about:',
]
const WITHOUT_HOST = ['mailto:', 'tel:', 'telprompt:', 'sms:']

/** URLs may come from other users. Only web pages, calls, messages and links to apps with a host are safe. */
export function isSafeUrl(url: string) {
  const scheme = /^\s*([a-z][a-z\d+.-]*:)/i.exec(url)?.[1].toLowerCase()
  if (!scheme || UNSAFE.includes(scheme)) return false
  return WITHOUT_HOST.includes(scheme) || /^\s*[a-z][a-z\d+.-]*:\/\/[^/?#\s]/i.test(url)
}
