import { AudioFile } from '@/design-system/icons/AudioFile'
import { BlankFile } from '@/design-system/icons/BlankFile'
import { DocsFile } from '@/design-system/icons/DocsFile'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { JpgFile } from '@/design-system/icons/JpgFile'
import { PdfFile } from '@/design-system/icons/PdfFile'
import { PngFile } from '@/design-system/icons/PngFile'
import { PptFile } from '@/design-system/icons/PptFile'
import { VideoFile } from '@/design-system/icons/VideoFile'
import { XlsFile } from '@/design-system/icons/XlsFile'
import { extensionOf } from './extensionOf'

/** The first row that matches the file extension or the content type is used. */
const icons: [Icon: IconComponent, endings: string[], mimeType: RegExp][] = [
  [PdfFile, ['pdf'], /pdf/],
  [XlsFile, ['xlsx', 'xls'], /spreadsheet|excel/],
  [PptFile, ['pptx', 'ppt'], /presentationml|powerpoint/],
  [DocsFile, ['docx', 'doc'], /wordprocessingml|msword/],
  [PngFile, ['png'], /^image\/png$/],
  [JpgFile, ['jpg', 'jpeg'], /^image\/jpe?g$/],
  [PngFile, ['webp', 'gif', 'svg'], /^image\//],
  [AudioFile, [], /^audio\//],
  [VideoFile, [], /^video\//],
]

export function fileTypeIconOf(mimeType: string, fileName?: string): IconComponent {
  const extension = extensionOf(fileName)
  const type = mimeType.toLowerCase()
  const row = icons.find(([, endings, fits]) => endings.includes(extension) || fits.test(type))
  return row?.[0] ?? BlankFile
}

export type FileTypeIconProps = { mimeType: string; fileName?: string; size?: number }

/** The icon for a file's type, chosen by its name and content type. */
export function FileTypeIcon({ mimeType, fileName, size = 28 }: FileTypeIconProps) {
  const Icon = fileTypeIconOf(mimeType, fileName)
  return <Icon width={size} height={size} />
}
