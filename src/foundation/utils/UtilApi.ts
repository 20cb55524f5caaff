import { encodeRFC5987ValueChars } from '@/foundation/helpers/plainText'
import { apiClient } from '@/foundation/http/apiClient'
import { createForm } from '@/foundation/http/createForm'
import { device } from '@/platform/device'
import type { UploadPart } from './uploadTypes'

const UPLOAD_OPTIONS = {
  timeout: 120_000,
  headers: { accept: 'application/json', 'content-type': 'multipart/form-data' },
}

async function upload(path: string, field: string, parts: UploadPart[]) {
  const files = parts.map(({ uri, name }) => ({
    uri,
    // React Native's `FormData` encodes file names itself.
    name: device.os === 'web' ? encodeRFC5987ValueChars(name ?? '') : (name ?? ''),
    type: 'multipart/form-data', // the server expects this type for every file
  }))
  return apiClient.post(path, await createForm([[field, files]]), UPLOAD_OPTIONS)
}

export const UtilApi = {
  uploadImageList: (parts: UploadPart[]) => upload('/features/v1/upload/upload-images', 'images', parts),
  uploadFileList: (parts: UploadPart[]) => upload('/features/v1/upload/upload-files', 'files', parts),
  translate: (text: string, to: string) => apiClient.post('/features/v1/common/translate', { text, to }),
  parseLink: (url: string) =>
    apiClient.post('/features/v1/social/link/parse-link', undefined, { params: { url } }),
}
