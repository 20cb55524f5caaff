import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../services/AiChatbotServices'
import type { StoredMessage } from '../services/historyRecords'
import type { AiChatbotStore } from './AiChatbotStore'
import { recordsOf } from './historyPages'
import { until, withAssistant } from './testing/withAssistant'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const assistant = withAssistant()

/** Signs in and loads the past conversations. The fourth has 30 messages, the ninth 400. */
async function startWithHistory() {
  const store = await assistant.start()
  await store.loadConversations()
  await store.loadPinnedConversations()
  return store
}
const ids = (store: AiChatbotStore) => store.messageList.map(({ id }) => id)

test('a past conversation shows its latest messages, then older pages without duplicates', async () => {
  const store = await startWithHistory()
  const { id } = store.conversations[3]!
  store.selectConversation(id)
  await until(() => store.conversationMessagesLoadedCount)
  expect(store.messageList).toHaveLength(12)
  expect(store.lastMessage).toMatchObject({ type: 'receiver', isFullyAnimationCompleted: true })

  // Two more questions shift the server's pages. The second answer is stopped and keeps its temporary id
  // here.
  await store.sendMessageV2('Hello', '', false)
  await assistant.setPace(1)
  const stopped = store.sendMessageV2('Tell me everything you know', '', false)
  await until(() => store.lastMessage?.messageTemp)
  await store.pauseGeneration()
  await stopped
  await assistant.setPace(0)

  await assistant.fail(`conversations/${id}`)
  await store.loadMoreConversationMessages()
  expect(store.messageList).toHaveLength(16)
  while (store.conversationMessagesPagination?.hasNextPage) await store.loadMoreConversationMessages()
  expect(store.messageList).toHaveLength(34)
  expect(new Set(ids(store)).size).toBe(34)
  const times = store.messageList.slice(0, 30).map(({ updatedAt }) => updatedAt)
  expect(times).toEqual([...times].sort())
})

test('unreadable stored messages are skipped, the others stay', () => {
  const message = { sender: 'assistant', message: 'Hello', createdAt: '2026-01-01' }
  const odd = [{ ...message, id: 'a', metadata: { groups: 1 } }, { ...message }] as unknown as StoredMessage[]
  expect(recordsOf([...odd, { ...message, id: 'b' }]).map(({ id }) => id)).toEqual(['b'])
})

test('late responses for another conversation do not change the one on screen', async () => {
  const store = await startWithHistory()
  const [first, second] = store.conversations
  await assistant.fail(`conversations/${first!.id}`, { delay: 80, times: 2 })
  store.selectConversation(first!.id)
  const late = store.loadConversationMessages(first!.id)
  store.selectConversation(second!.id)
  await until(() => store.conversationMessagesLoadedCount)
  const shown = ids(store)
  await late
  expect(ids(store)).toEqual(shown)
  expect(store.isLoadingAiChatBot).toBe(false)
  store.clearAgentChat()
  await store.loadMoreConversationMessages()
  expect(store.messageList).toEqual([])
})

test('a question asked while the history is loading stays at the end', async () => {
  const store = await startWithHistory()
  const { id } = store.conversations[3]!
  await assistant.fail(`conversations/${id}`, { delay: 150, method: 'GET' })
  store.selectConversation(id)
  await store.sendMessageV2('Hello', '', false)
  await until(() => store.conversationMessagesLoadedCount)
  expect(store.messageList).toHaveLength(12)
  expect(store.messageList.at(-2)?.messageForLanguage).toBe('Hello')
  expect(new Set(ids(store)).size).toBe(12)
})

test('the list of conversations has no gaps or duplicates after additions and deletions', async () => {
  const store = await startWithHistory()
  await store.sendMessageV2('Hello', 'agent-101', false)
  await store.deleteConversation(store.conversations[2]!.id)
  await store.deleteConversation(store.conversations[2]!.id)
  const loadNext = () => store.loadConversations(store.conversationsPage + 1)
  while (store.conversationsPagination?.hasNextPage) await loadNext()
  const { items } = await AiChatbotServices.getConversations(1, 100)
  expect(store.conversations.map(({ id }) => id)).toEqual(items.map(({ id }) => id))
})

test('a conversation deleted elsewhere shows a message, and the next question starts a new chat', async () => {
  const store = await startWithHistory()
  const [opened, other] = store.conversations.map(({ id }) => id) as [string, string]
  store.selectConversation(opened)
  await until(() => store.conversationMessagesLoadedCount)
  for (const id of [opened, other]) await AiChatbotServices.deleteConversation(id)
  const said = { message: 'This conversation has been deleted' }

  await store.sendMessageV2('Hello', 'agent-101', false)
  expect(showSnackBar).toHaveBeenLastCalledWith(said)
  await store.sendMessageV2('Hello', 'agent-101', false)
  expect(store.lastMessage).toMatchObject({ isCutOff: false })
  expect(store.agentConversationId).not.toBe(opened)

  store.selectConversation(other)
  await until(() => !store.agentConversationId)
  expect(showSnackBar).toHaveBeenLastCalledWith(said)
  const listed = store.conversations.map(({ id }) => id)
  expect([listed.includes(opened), listed.includes(other)]).toEqual([false, false])
})

test('an outdated list or a failed change does not undo newer changes', async () => {
  const store = await startWithHistory()
  const [first, second] = store.conversations.map(({ id }) => id) as [string, string]
  await assistant.fail(`conversations/${second}`, { kind: 500, method: 'PATCH', delay: 80 })
  const refused = store.renameConversation(second, 'One')
  await store.renameConversation(second, 'Two')
  await refused
  expect(store.conversations[1]?.name).toBe('Two')

  const { items, pagination } = await AiChatbotServices.getConversations()
  let answer: (page: typeof listed) => void = () => undefined
  const listed = { items, pagination }
  const late = jest.spyOn(AiChatbotServices, 'getConversations')
  late.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const loaded = store.loadConversations()
  await store.deleteConversation(first)
  answer(listed)
  await loaded
  late.mockRestore()
  expect(store.conversations[0]?.id).toBe(second)
})

test('a chat counts as deleted if an earlier request has deleted it, but not if it is unknown', async () => {
  const store = await startWithHistory()
  const [first, second, third, last] = store.conversations.map(({ id }) => id)
  /** Presses Delete once for each id, without waiting for a response, and returns the messages shown. */
  const remove = async (...ids: (string | undefined)[]) => {
    jest.clearAllMocks()
    await Promise.all(ids.map((id) => store.deleteConversation(id!)))
    return jest.mocked(showSnackBar).mock.calls.map(([{ message }]) => message)
  }
  const [done, failed] = ['Conversation deleted', 'Failed to delete conversation']
  const slow = { method: 'DELETE', delay: 50 }

  await assistant.fail('conversations', slow)
  expect(await remove(first, first)).toEqual([done, done])
  await assistant.fail('conversations', { ...slow, kind: 'lost' })
  expect(await remove(second, second)).toEqual([done, done])

  await assistant.fail('conversations', { method: 'DELETE', kind: 'lost', times: 2 })
  expect(await remove(third)).toEqual([failed])
  expect(await remove(third)).toEqual([done])
  expect(store.conversations[0]?.id).toBe(last)
  expect(await remove('unknown')).toEqual([failed])
})

type Lists = { past: string[]; pinned: string[]; current?: string }

/**
 * Each operation with its messages and its effect on the lists. The first two past conversations are not
 * pinned.
 */
const operations: [
  done: string,
  failed: string,
  run: (store: AiChatbotStore, id: string) => Promise<void>,
  change: (lists: Lists) => Partial<Lists>,
][] = [
  [
    'Conversation pinned',
    'Failed to pin conversation',
    (store, id) => store.pinConversation(id),
    ({ past, pinned }) => ({ pinned: [past[0]!, ...pinned] }),
  ],
  [
    'Conversation unpinned',
    'Failed to unpin conversation',
    (store) => store.unpinConversation(store.pinnedConversations[0]!.id),
    ({ pinned }) => ({ pinned: pinned.slice(1) }),
  ],
  [
    'Conversation renamed',
    'Failed to rename conversation',
    (store, id) => store.renameConversation(id, 'New name'),
    ({ past }) => ({ past: ['New name', ...past.slice(1)] }),
  ],
  [
    'Conversation deleted',
    'Failed to delete conversation',
    (store, id) => store.deleteConversation(id),
    ({ past }) => ({ past: past.slice(1), current: undefined }),
  ],
  [
    'Conversation added to project',
    'Failed to add conversation to project',
    (store, id) => store.addConversationToProject(store.projects[0]!.id, id),
    () => ({}),
  ],
]

test.each(operations)('%s, and a failed request changes nothing', async (done, failed, run, change) => {
  const store = await startWithHistory()
  await store.loadProjects()
  const { id } = store.conversations[0]!
  store.selectConversation(id)
  await until(() => store.conversationMessagesLoadedCount)
  await store.loadConversationAttachmentCount(id)
  const look = (): Lists => ({
    past: store.conversations.map(({ name }) => name),
    pinned: store.pinnedConversations.map(({ name }) => name),
    current: store.agentConversationId,
  })
  const before = look()

  // Only requests that change data fail. The open conversation may still be loading, and must not use up the
  // failure.
  for (const kind of [500, 'error200', 'sso'] as const) {
    jest.clearAllMocks()
    for (const method of ['POST', 'PATCH', 'DELETE']) await assistant.fail('*', { kind, method })
    await run(store, id)
    expect([look(), store.isMentionEnabled]).toEqual([before, false])
    expect(jest.mocked(showSnackBar).mock.calls).toEqual([
      [{ message: failed, icon: 'CloseFilledIcon', iconColor: '#FF4D4F' }],
    ])
  }

  // The server makes the change, and only its response is lost.
  for (const method of ['POST', 'PATCH', 'DELETE']) await assistant.fail('*', { kind: 'lost', method })
  await run(store, id)
  expect(look()).toEqual({ ...before, ...change(before) })
  expect(store.isMentionEnabled).toBe(done === 'Conversation added to project')
  expect(showSnackBar).toHaveBeenLastCalledWith(expect.objectContaining({ message: done }))
})
