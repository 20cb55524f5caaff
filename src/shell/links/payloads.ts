// The web portal encodes records in its URLs, in three different formats.

/** Decodes base64. A "+" that was not escaped in the URL has been parsed as a space. */
const bytesOf = (text: string) => atob(text.replaceAll(' ', '+'))

const asciiOf = (text: string) =>
  Array.from(bytesOf(text), (char) => String.fromCharCode(char.charCodeAt(0) & 0x7f)).join('')

type Payload = Record<string, any>

export const readRecord = (text: string): Payload => JSON.parse(asciiOf(text)) ?? {}

export const readEscapedRecord = (text: string): Payload =>
  JSON.parse(decodeURIComponent(asciiOf(text))) ?? {}

/** Reads one office, or the first of a list. `decodeURI` leaves the commas of the list escaped. */
export function readOffice(text: string): string {
  const bytes = Uint8Array.from(bytesOf(text), (char) => char.charCodeAt(0))
  const office = decodeURI(new TextDecoder().decode(bytes))
  return office.startsWith('[') ? JSON.parse(office.replace(/%2C*/g, ','))[0] : office
}
