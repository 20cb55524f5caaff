import { contentTypeOf } from '../../content-types'
import { pdfOf } from '../../pdf'

export const FORMATS = ['pdf', 'docx']

/** The plain text of an answer, without blocks, HTML tags and Markdown. */
const linesOf = (markdown: string) =>
  markdown
    .replace(/====(\w+)====[\s\S]*?====END_\1====/g, '')
    .replace(/<[^>]+>/g, ' ')
    .replace(/\*\*|^#+ |`/gm, '')
    .split('\n')
    .map((line) => line.trim())

const CRC = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1
  return value
})
const checksum = (bytes: Buffer) =>
  (bytes.reduce((sum, byte) => (CRC[(sum ^ byte) & 255] ?? 0) ^ (sum >>> 8), -1) ^ -1) >>> 0

/** A zip archive with uncompressed files. */
function zip(files: Record<string, string>) {
  const parts: Buffer[] = []
  const index: Buffer[] = []
  let offset = 0
  for (const [name, content] of Object.entries(files)) {
    const bytes = Buffer.from(content)
    const shared = Buffer.alloc(26)
    shared.writeUInt16LE(20, 0)
    shared.writeUInt16LE(0x21, 8) // 1 January 1980
    shared.writeUInt32LE(checksum(bytes), 10)
    shared.writeUInt32LE(bytes.length, 14)
    shared.writeUInt32LE(bytes.length, 18)
    shared.writeUInt16LE(name.length, 22)
    const place = Buffer.alloc(14)
    place.writeUInt32LE(offset, 10)
    index.push(Buffer.from('PK\x01\x02\x14\x00', 'latin1'), shared, place, Buffer.from(name))
    const entry = Buffer.concat([Buffer.from('PK\x03\x04', 'latin1'), shared, Buffer.from(name), bytes])
    parts.push(entry)
    offset += entry.length
  }
  const directory = Buffer.concat(index)
  const end = Buffer.alloc(22)
  end.write('PK\x05\x06', 'latin1')
  const count = Object.keys(files).length
  end.writeUInt16LE(count, 8)
  end.writeUInt16LE(count, 10)
  end.writeUInt32LE(directory.length, 12)
  end.writeUInt32LE(offset, 16)
  return Buffer.concat([...parts, directory, end])
}

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;')

function docx(lines: string[]) {
  const xml = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>'
  const packages = 'http://schemas.openxmlformats.org/package/2006'
  const office = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships'
  const body = lines.map((line) => `<w:p><w:r><w:t xml:space="preserve">${escaped(line)}</w:t></w:r></w:p>`)
  return zip({
    '[Content_Types].xml': `${xml}<Types xmlns="${packages}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/word/document.xml" ContentType="application/vnd.openxmlformats-officedocument.wordprocessingml.document.main+xml"/></Types>`,
    '_rels/.rels': `${xml}<Relationships xmlns="${packages}/relationships"><Relationship Id="r1" Type="${office}/officeDocument" Target="word/document.xml"/></Relationships>`,
    'word/document.xml': `${xml}<w:document xmlns:w="http://schemas.openxmlformats.org/wordprocessingml/2006/main"><w:body>${body.join('')}</w:body></w:document>`,
  })
}

const LINES_A_PAGE = 36
const wrapped = (line: string) => line.match(/.{1,70}(\s|$)|.{1,38}/gu) ?? ['']

/** Fonts that every PDF reader has: one for Latin letters without diacritics, one for Chinese. */
const LATIN = '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>'
const CHINESE =
  '<</Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[<</Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 2>>/DW 1000/W[1 95 500]>>]>>'
const unmarked = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/g, 'd').replace(/Đ/g, 'D').replace(/[‘’]/g, "'")

function pdf(lines: string[]) {
  const isLatin = /^[\x20-\xff]*$/.test(unmarked(lines.join('')))
  const all = lines.flatMap(wrapped)
  const pages = Array.from({ length: Math.ceil(all.length / LINES_A_PAGE) || 1 }, (_, page) =>
    all.slice(page * LINES_A_PAGE, (page + 1) * LINES_A_PAGE),
  )
  const hex = (text: string) =>
    (isLatin ? Buffer.from(unmarked(text), 'latin1') : Buffer.from(text, 'utf16le').swap16()).toString('hex')
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${pages.map((_, i) => `${4 + i * 2} 0 R`).join(' ')}]/Count ${pages.length}>>`,
    isLatin ? LATIN : CHINESE,
    ...pages.flatMap((page, i) => {
      const text = `BT /F 12 Tf 48 780 Td 20 TL ${page.map((line) => `<${hex(line)}> Tj T*`).join('\n')} ET`
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F 3 0 R>>>>/Contents ${5 + i * 2} 0 R>>`,
        `<</Length ${text.length}>>stream\n${text}\nendstream`,
      ]
    }),
  ]
  return pdfOf(objects)
}

/** Converts an answer to a document. Returns undefined for an unsupported format. */
export function exportAnswer(message: string, format: string) {
  const make = { pdf, docx }[format.toLowerCase()]
  if (!make) return undefined
  return {
    bytes: new Uint8Array(make(linesOf(message))),
    type: contentTypeOf(`.${format}`),
  }
}
