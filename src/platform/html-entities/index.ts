import type { HtmlEntities } from './types'

// The browser knows all 2,231 entity names. A template is inert, and callers escape any markup in it.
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

// A cache, because escaped markup repeats the same few entities thousands of times.
const known = new Map<string, string>()

function decodeReference(reference: string) {
  let text = known.get(reference)
  if (text === undefined) {
    text = decodeText(reference)
    // The browser may decode only the start of an unknown name, such as "&not" in "&notit;".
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
