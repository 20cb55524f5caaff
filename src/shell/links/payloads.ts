// The web portal packs records into its addresses. Three writers made three encodings.

/** A "+" that was not escaped in the address has been read as a space. */
const bytesOf = (text: string) => atob(text.replaceAll(' ', '+'))

const asciiOf = (text: string) =>
  Array.from(bytesOf(text), (char) => String.fromCharCode(char.charCodeAt(0) & 0x7f)).join('')

type Payload = Record<string, any>

export const readRecord = (text: string): Payload => JSON.parse(asciiOf(text)) ?? {}

export const readEscapedRecord = (text: string): Payload =>
  JSON.parse(decodeURIComponent(asciiOf(text))) ?? {}

/** One office, or the first of a list. Commas inside a list are escaped once more than the rest. */
export function readOffice(text: string): string {
  const bytes = Uint8Array.from(bytesOf(text), (char) => char.charCodeAt(0))
  const office = decodeURI(new TextDecoder().decode(bytes))
  return office.startsWith('[') ? JSON.parse(office.replace(/%2C*/g, ','))[0] : office
}
