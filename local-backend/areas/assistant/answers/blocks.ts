/** The framed parts of an answer: one JSON record between two marker lines. */
const block = (name: string, payload: object) =>
  `\n\n====${name}====\n${JSON.stringify(payload, null, 1)}\n====END_${name}====\n\n`

/**
 * JSON.stringify escapes line breaks within strings, so no text in the payload can begin a line
 * that looks like the end marker. The name must consist of word characters, because piecesOf
 * recognises a block by them.
 */
export const suggestions = (items: string[], intro = '') =>
  block('SUGGESTIONS', { type: 'suggestions', intro, items })
export const references = (items: { title: string; url: string }[], intro = '') =>
  block('REFERENCES', { type: 'references', intro, items })
export const attachments = (items: { name: string; url: string; size?: string }[], intro = '') =>
  block('ATTACHMENTS', { type: 'attachments', intro, items })
export const supportContact = (items: { name?: string; phone?: string; email?: string }[], intro = '') =>
  block('SUPPORT_CONTACT', { type: 'support_contact', intro, items })
/**
 * Each address is wrapped in an object, so that the items are records here as well.
 */
export const media = (urls: string[], intro = '') =>
  block('MEDIA', { type: 'media', intro, items: urls.map((url) => ({ url })) })
/**
 * The record sits under "data" instead of "items", and the intro stays empty.
 */
export const colleague = (data: object) =>
  block('ASK_COLLEAGUES_TOOL', { type: 'ask_colleagues_tool', intro: '', data })
export const closing = (text: string) => block('CLOSING', { type: 'closing', text })
