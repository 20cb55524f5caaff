import { files } from '@/platform/files'
import { readFile } from '@/platform/files/storedFiles'
import { withAssistant } from '../model/testing/withAssistant'
import { AiChatbotServices } from './AiChatbotServices'

const assistant = withAssistant()
const textAt = async (path: string) => (await readFile(path)).text()

test.each([
  ['a/b/page.html', '/page.html'],
  ['..\\..\\boot.ini', '/boot.ini'],
  ['a/..', '/artifact-file.txt'],
  ['a/', '/artifact-file.txt'],
])('a file called %s is saved in the folder of downloads', async (name, path) => {
  expect(await AiChatbotServices.saveTextFile('tiếng Việt', name)).toBe(path)
  expect(await textAt(path)).toBe('tiếng Việt')
})

test('a file in the download folder is not replaced by another of the same name', async () => {
  const own = jest.replaceProperty(files, 'downloadFolder', '/Download/')
  const paths = []
  for (const text of ['One', 'Two', 'Three']) {
    paths.push(await AiChatbotServices.saveTextFile(text, 'page.html'))
  }
  own.restore()
  expect(paths).toEqual(['/Download/page.html', '/Download/page (2).html', '/Download/page (3).html'])
  expect(await textAt(paths[0])).toBe('One')
})

test('an answer is exported as a document in the chosen format', async () => {
  const store = await assistant.start()
  await store.sendMessageV2('Hello', '', false)
  const { id } = store.lastMessage!
  expect(await AiChatbotServices.getExportFormats()).toEqual(['pdf', 'docx'])
  const path = await AiChatbotServices.downloadExport(id, 'PDF')
  expect(path).toBe(`/export_${id}.pdf`)
  expect((await textAt(path)).startsWith('%PDF-')).toBe(true)
  await expect(AiChatbotServices.downloadExport('nothing', 'pdf')).rejects.toThrow('HTTP 404')
  const signIn = new Response('<!doctype html>', { headers: { 'Content-Type': 'text/html; charset=utf-8' } })
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(signIn)
  await expect(AiChatbotServices.downloadExport(id, 'pdf')).rejects.toThrow('page')
})

test('a shared file opens only for users it is shared with', async () => {
  const store = await assistant.start()
  await store.sendMessageV2('Prepare my handover', '', false)
  await store.submitApprovalDecisions([{ type: 'approve' }, { type: 'approve' }])
  const share = await AiChatbotServices.shareArtifactFile(store.agentConversationId!, {
    path: 'notes/handover.md',
    visibility: 'SPECIFIC',
    version: null,
    grantees: ['mai.tran'],
  })
  const path = share.link!.replace('/artifacts/', '')
  await assistant.start('mai.tran')
  const shared = await AiChatbotServices.getSharedArtifactContent(path)
  expect(shared).toMatchObject({ fileName: 'handover.md', artifactType: null })
  expect(shared.content).toContain('- [ ] Tell the team')
  await assistant.start('james.okoro')
  await expect(AiChatbotServices.getSharedArtifactContent(path)).rejects.toThrow('HTTP 404')
})
