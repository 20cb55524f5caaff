import { AudioFile } from '@/design-system/icons/AudioFile'
import { BlankFile } from '@/design-system/icons/BlankFile'
import { DocsFile } from '@/design-system/icons/DocsFile'
import { JpgFile } from '@/design-system/icons/JpgFile'
import { PdfFile } from '@/design-system/icons/PdfFile'
import { PngFile } from '@/design-system/icons/PngFile'
import { VideoFile } from '@/design-system/icons/VideoFile'
import { XlsFile } from '@/design-system/icons/XlsFile'
import { fileTypeIconOf } from './FileTypeIcon'
import { formatDuration, formatFileSize } from './fileFigures'

test.each([
  ['report.final.PDF', 'application/octet-stream', PdfFile],
  ['pdf', '', PdfFile],
  [undefined, 'audio/mpeg', AudioFile],
  ['photo', 'image/heic', PngFile],
  ['photo', 'IMAGE/JPG', JpgFile],
  ['drawing.svg', '', PngFile],
  ['figures', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', XlsFile],
  ['figures', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document', DocsFile],
  // The kind that comes first in the list wins over what fits better.
  ['scan.doc', 'application/pdf', PdfFile],
  ['clip.mov', 'video/quicktime', VideoFile],
  ['notes.md', 'text/markdown', BlankFile],
])('%s of type %s', (name, type, icon) => {
  expect(fileTypeIconOf(type, name)).toBe(icon)
})

test.each([
  [undefined, ''],
  [0, ''],
  [1023, '1023 B'],
  [1024, '1 KB'],
  [1536, '2 KB'],
  [1_048_575, '1024 KB'],
  [1_048_576, '1.0 MB'],
  [5_242_880, '5.0 MB'],
])('%s bytes are %j', (bytes, text) => {
  expect(formatFileSize(bytes)).toBe(text)
})

test.each([
  [Number.NaN, '0:00'],
  [Number.POSITIVE_INFINITY, '0:00'],
  [5, '0:05'],
  [65.9, '1:05'],
  [3725, '62:05'],
])('%s seconds are %s', (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text)
})
