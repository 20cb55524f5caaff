// The web portal encodes records in its URLs, in three different formats.

/** Decodes base64. A "+" that was not escaped in the URL has been parsed as a space. */
const textOf = (text: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(text.replaceAll(' ', '+')), (char) => char.charCodeAt(0)))

type Payload = Record<string, any>

export const readRecord = (text: string): Payload => JSON.parse(textOf(text)) ?? {}

export const readEscapedRecord = (text: string): Payload => JSON.parse(decodeURIComponent(textOf(text))) ?? {}

/** Reads one office, or the first of a list. */
export function readOffice(text: string): string {
  const office = decodeURIComponent(textOf(text))
  return office.startsWith('[') ? JSON.parse(office)[0] : office
}
