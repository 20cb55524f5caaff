import type { HtmlEntities } from './types'

// The browser knows all 2,231 names by itself. A template's content is inert, and no markup reaches it.
const parse = (html: string) => {
  const template = document.createElement('template')
  template.innerHTML = html
  return template.content
}

const decodeText = (encoded: string) =>
  encoded.includes('&') ? (parse(encoded.replaceAll('<', '&lt;')).textContent ?? '') : encoded

const decodeAttribute = (encoded: string) =>
  encoded.includes('&')
    ? (parse(`<i title="${encoded.replaceAll('"', '&quot;')}">`).querySelector('i')?.title ?? '')
    : encoded

// Escaped markup repeats the same few thousands of times.
const known = new Map<string, string>()

function decodeReference(reference: string) {
  let text = known.get(reference)
  if (text === undefined) {
    text = decodeText(reference)
    // Of an unknown name the browser may still decode the beginning.
    if (text.length > 1 && text.endsWith(';')) text = reference
    known.set(reference, text)
  }
  return text
}

export const htmlEntities: HtmlEntities = {
  decodeText,
  decodeAttribute,
  decodeStrictly: (encoded) => encoded.replace(/&(?:#\d+|#x[\da-f]+|[a-z][a-z\d]*);/gi, decodeReference),
}
