import { AudioFile } from '@/design-system/icons/AudioFile'
import { BlankFile } from '@/design-system/icons/BlankFile'
import { DocsFile } from '@/design-system/icons/DocsFile'
import { JpgFile } from '@/design-system/icons/JpgFile'
import { PdfFile } from '@/design-system/icons/PdfFile'
import { PngFile } from '@/design-system/icons/PngFile'
import { VideoFile } from '@/design-system/icons/VideoFile'
import { XlsFile } from '@/design-system/icons/XlsFile'
import { fileTypeIconOf } from './FileTypeIcon'

test.each([
  ['report.final.PDF', 'application/octet-stream', PdfFile],
  ['pdf', '', PdfFile],
  [undefined, 'audio/mpeg', AudioFile],
  ['photo', 'image/heic', PngFile],
  ['photo', 'IMAGE/JPG', JpgFile],
  ['drawing.svg', '', PngFile],
  ['figures', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', XlsFile],
  ['figures', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document', DocsFile],
  // The content type matches the PDF row and the name the DOC row: the first row in the table is used.
  ['scan.doc', 'application/pdf', PdfFile],
  ['clip.mov', 'video/quicktime', VideoFile],
  ['notes.md', 'text/markdown', BlankFile],
])('the icon of the file %s with the content type %s', (name, type, icon) => {
  expect(fileTypeIconOf(type, name)).toBe(icon)
})
