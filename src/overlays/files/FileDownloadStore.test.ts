import { download } from '@/platform/downloads'
import type { DownloadRequest } from '@/platform/downloads/types'
import { files } from '@/platform/files'
import { FileDownloadStore } from './FileDownloadStore'
import { isDocument } from './isDocument'
import { localPath } from './localPath'

jest.mock('@/platform/downloads', () => ({ download: jest.fn() }))

const URL = 'https://a.vn/files/report%202.pdf'
const nameOf = (fileName: string, url = URL) => localPath({ hashId: url, url, fileName }).split('/').slice(2)

test.each([
  ['../../x.pdf', ['x.pdf']],
  ['..\\..\\x\n.pdf', ['x.pdf']],
  ['.hidden', ['hidden.pdf']],
  ['', ['report 2.pdf']],
  ['..', ['report 2.pdf']],
  [`${'a'.repeat(300)}.pdf`, [`${'a'.repeat(96)}.pdf`]],
  [`${'ก'.repeat(300)}.pdf`, [`${'ก'.repeat(76)}.pdf`]],
  [`${'a'.repeat(75)}${'🎉'.repeat(9)}.pdf`, [`${'a'.repeat(75)}.pdf`]],
])('the local file for the title %j stays inside its folder', (title, expected) =>
  expect(nameOf(title)).toEqual(expected),
)

test('a URL without a file name gets one, and equal names from different URLs get different paths', () => {
  expect(nameOf('', 'https://a.vn/')).toEqual(['file'])
  expect(nameOf('Hợp đồng', 'https://a.vn/open?type=pdf')).toEqual(['Hợp đồng.pdf'])
  const at = (url: string) => localPath({ hashId: url, url, fileName: 'invoice.pdf' })
  expect(at('https://a.vn/1')).not.toBe(at('https://a.vn/2'))
})

test.each([
  ['https://a.vn/x.PDF', 'plan', false],
  ['https://a.vn/open?id=1', 'plan.pdf', true],
  ['https://a.vn/x.pdf', 'plan', true],
  ['https://a.vn/x.pdf', undefined, true],
])('%s titled %s is a document: %s', (url, title, expected) => expect(isDocument(url, title)).toBe(expected))

const file = { hashId: URL, url: URL, fileName: 'a.pdf' }
const settled = () => new Promise((resolve) => setTimeout(resolve))

/** Mocks the response of the server. An aborted job throws. */
const answer = (type: string | null, status = 200) =>
  jest.mocked(download).mockImplementation(async ({ onBegin, signal, path }: DownloadRequest) => {
    onBegin(type)
    signal.throwIfAborted()
    await files.save('data:,x', path)
    return status
  })

test('a download redirected to the sign-in page is marked, and runs again after the mark is reset', async () => {
  const store = FileDownloadStore.create()
  answer('text/html; charset=utf-8')
  await store.handleDownloadFile(file)
  await settled()
  const entry = store.files.get(URL)!
  expect(entry).toMatchObject({ status: 'begin', isRedirectSSO: true })

  entry.resetRedirectSSO()
  answer('application/pdf')
  await store.handleDownloadFile(file)
  await settled()
  expect(entry).toMatchObject({ status: 'completed', localFilePath: localPath(file) })
})

test('a completed download runs again only after a refresh, a failed one with the next call', async () => {
  const store = FileDownloadStore.create()
  answer('application/pdf', 403)
  await store.handleDownloadFile(file)
  await settled()
  expect(store.files.get(URL)?.status).toBe('error')

  answer('application/pdf').mockClear()
  for (const _ of [1, 2]) {
    await store.handleDownloadFile(file)
    await settled()
  }
  expect(store.files.get(URL)?.status).toBe('completed')
  expect(download).toHaveBeenCalledTimes(1)

  store.refreshFile(URL)
  await store.handleDownloadFile(file)
  expect(download).toHaveBeenCalledTimes(2)
})

test('after a reset the next user has to download every file again', async () => {
  const store = FileDownloadStore.create()
  const other = { ...file, hashId: 'other' }
  answer('application/pdf')
  await store.handleDownloadFile(file)
  await settled()
  let goOn = (_status: number) => {}
  jest.mocked(download).mockImplementation(() => new Promise((resolve) => (goOn = resolve)))
  await store.handleDownloadFile(other)

  store.reset()
  await files.emptyTemporaryFolder()
  goOn(200)
  await settled()
  expect([store.files.size, await files.fileExists(localPath(file))]).toEqual([0, false])

  jest.mocked(download).mockClear()
  for (const each of [file, other]) await store.handleDownloadFile(each)
  expect(download).toHaveBeenCalledTimes(2)
})
