import { AxiosError } from 'axios'
import { apiClient } from '@/foundation/http/apiClient'
import { withAssistant } from '../model/testing/withAssistant'
import { AiChatbotServices as api } from '../services/AiChatbotServices'

const assistant = withAssistant()

/** Runs `work` after the server has carried out the deletion, and before the app notices the lost response. */
async function loseDeletion(deletion: () => Promise<unknown>, work: () => Promise<unknown>) {
  const send = apiClient.delete
  jest.spyOn(apiClient, 'delete').mockImplementationOnce(async (...request) => {
    await send(...request)
    await work()
    throw new AxiosError('Network Error')
  })
  await deletion()
}

type Case = [
  what: string,
  remove: (id: string) => Promise<unknown>,
  create: (id: string) => Promise<unknown>,
  exists: (id: string) => Promise<boolean>,
]
const has = ({ items }: { items: { id: string }[] }, id: string) => items.some((each) => each.id === id)

test.each<Case>([
  ['pin', api.unpinProject, api.pinProject, async (id) => has(await api.getPinnedProjects(), id)],
  [
    'join link',
    api.deleteProjectInviteLink,
    (id) => api.createProjectInviteLink(id, 'VIEWER'),
    async (id) => Boolean((await api.getProjectInviteLink(id))?.token),
  ],
  [
    'memory',
    api.deleteAllProjectMemory,
    (id) => api.updateProjectMemory(id, 'Bring cake.'),
    async (id) => Boolean((await api.getProjectMemory(id)).summary),
  ],
  [
    'connection',
    () => api.disconnectMcpConnection('drive'),
    () => api.connectMcpConnection('drive'),
    async () =>
      (await api.getMcpConnections()).some(({ code, status }) => code === 'drive' && status === 'CONNECTED'),
  ],
])('a lost deletion is repeated, but not after a new %s', async (_, remove, create, exists) => {
  await assistant.start()
  const { items } = await api.getProjects()
  const { id } = items[1]!
  await create(id)
  await loseDeletion(
    () => remove(id),
    async () => undefined,
  )
  expect(await exists(id)).toBe(false)

  await create(id)
  await expect(
    loseDeletion(
      () => remove(id),
      () => create(id),
    ),
  ).rejects.toThrow('Network Error')
  expect(await exists(id)).toBe(true)
})

test('a lost deletion of a file is repeated, even if another file has been uploaded meanwhile', async () => {
  await assistant.start()
  const { items } = await api.getProjects()
  const { id } = items[1]!
  const { documents } = await api.getProjectDocuments(id)
  const file = { uri: 'data:text/plain;base64,aGVsbG8=', name: 'hello.txt', type: 'text/plain', size: 5 }
  await loseDeletion(
    () => api.deleteProjectDocuments(id, [documents[0]!.id]),
    () => api.uploadProjectDocument(id, file),
  )
  expect((await api.getProjectDocuments(id)).documents).toHaveLength(documents.length)
})
