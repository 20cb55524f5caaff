/** The data of a picked attachment that an upload needs. */
export interface UploadItem {
  id: string
  filename?: string | null
  /** A MIME type; items of the photo library may carry only their kind, "image" or "video". */
  mime?: string | null
  path: string
  size?: number | null
  width?: number | null
  height?: number | null
}

export type UploadType = 'image' | 'video' | 'file'

export interface UploadPart {
  id: string
  name: string
  type: UploadType
  uri: string
  size?: number | null
  width?: number | null
  height?: number | null
}

export interface UploadedImageData {
  thumbnail: string
  big: string
  width: number
  height: number
  size: number
}

export interface UploadedFileData {
  url: string
  name: string
  size: number
  width?: number | null
  height?: number | null
}

export interface UploadedAttachment<Data = UploadedImageData | UploadedFileData> {
  id: string
  /** The name under which the file was sent. */
  name: string
  type: UploadType
  data: Data
}

export interface LinkPreview {
  title: string
  description: string
  url: string
  thumbnail: string
}
