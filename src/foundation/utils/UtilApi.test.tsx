import { apiClient } from '@/foundation/http/apiClient'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { UtilApi } from './UtilApi'

test('file names are encoded once on phones, where FormData encodes them', async () => {
  device.os = 'android'
  files.toFormFile = async (file) => file as unknown as Blob
  globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default
  const post = jest
    .spyOn(apiClient, 'post')
    .mockResolvedValue({ data: [], status: 200, statusText: 'Success' })

  const name = 'báo cáo 100% "mới" 🎉.pdf'
  await UtilApi.uploadFileList([{ id: '1', type: 'file', uri: 'file:///report', name }])
  const [part] = (post.mock.calls[0][1] as any).getParts()
  const [, sentName] = part.headers['content-disposition'].match(/filename="(.*)"/)
  expect(decodeURIComponent(sentName)).toBe(name)
})
