import { extensionOf } from '@/design-system/files/extensionOf'
import { BlankFile } from '@/design-system/icons/BlankFile'
import { DocsFile } from '@/design-system/icons/DocsFile'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { JpegFile } from '@/design-system/icons/JpegFile'
import { JpgFile } from '@/design-system/icons/JpgFile'
import { Mp4 } from '@/design-system/icons/Mp4'
import { PdfFile } from '@/design-system/icons/PdfFile'
import { PngFile } from '@/design-system/icons/PngFile'
import { PptFile } from '@/design-system/icons/PptFile'
import { XlsFile } from '@/design-system/icons/XlsFile'

const icons = new Map<string | undefined, IconComponent>([
  ['xls', XlsFile],
  ['xlsx', XlsFile],
  ['pdf', PdfFile],
  ['doc', DocsFile],
  ['docx', DocsFile],
  ['ppt', PptFile],
  ['pptx', PptFile],
  ['png', PngFile],
  ['jpg', JpgFile],
  ['jpeg', JpegFile],
])

const videos = ['mov', 'mp4']

/** The icon of a document's type, to be drawn in any size. */
export const getFileIcon = (fileName: string): IconComponent => icons.get(extensionOf(fileName)) ?? BlankFile

/** The icon for a file's type, chosen by the file extension. */
export function getIconFile(fileName?: string | null) {
  const extension = /\.([a-z\d]+)$/i.exec(fileName ?? '')?.[1].toLowerCase()
  if (extension && videos.includes(extension)) return <Mp4 width={32} />
  const Known = icons.get(extension)
  return Known ? <Known /> : <BlankFile width={32} />
}
