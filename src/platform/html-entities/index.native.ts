import { decodeHTML, decodeHTMLAttribute, decodeHTMLStrict } from 'entities/decode'
import type { HtmlEntities } from './types'

export const htmlEntities: HtmlEntities = {
  decodeText: (encoded) => decodeHTML(encoded),
  decodeAttribute: decodeHTMLAttribute,
  decodeStrictly: decodeHTMLStrict,
}
