import { until, withAssistant } from '../model/testing/withAssistant'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { ComposerDraft } from './ComposerDraft'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const assistant = withAssistant()

/** Replaces the text and puts the caret at its end, as typing does. */
const type = (draft: ComposerDraft, text: string) =>
  draft.edit({ text, selection: { start: text.length, end: text.length } })

async function start() {
  const store = await assistant.start()
  await store.loadDefaultAgents()
  await store.loadAgents()
  return { store, draft: new ComposerDraft(store) }
}

test('agents can be mentioned in project chats only', async () => {
  const { store, draft } = await start()
  type(draft, 'Ask @lea')
  expect(draft.isMentioning).toBe(false)
  const { items } = await AiChatbotServices.getProjects()
  store.setActiveProject(items[0]!.id, items[0]!.name)
  expect(draft.offeredAgents.map(({ name }) => name)).toEqual(['Leave Planner'])
  const [planner] = draft.offeredAgents
  draft.mention(planner!)
  expect(draft).toMatchObject({ draftText: 'Ask @Leave Planner ', draftSelection: { end: 19 } })
  type(draft, 'Ask @Leave Plane')
  expect(draft).toMatchObject({ draftText: 'Ask @Leave Plane', mentionedAgents: [planner] })
  type(draft, 'Ask @Leave Planner')
  type(draft, 'Ask @Leave Planne')
  expect(draft.draftText).toBe('Ask ')

  // A name typed by hand becomes a mention again.
  type(draft, 'Ask @Leave Planner')
  draft.sendQuestion(draft.draftText)
  expect(store.messageList[0]?.messageForLanguage).toBe(`Ask <mention>${planner!.id}</mention>`)
  expect(draft).toMatchObject({ draftText: '', mentionedAgents: [] })
})

test('further pages are loaded to find a mentioned agent', async () => {
  const { store, draft } = await start()
  store.setActiveProject('project')
  type(draft, '@payroll')
  expect(draft.offeredAgents).toEqual([])
  await draft.findMoreAgents()
  expect(draft.offeredAgents).toMatchObject([{ name: 'Payroll Explainer' }])
})

test('the typed text stays if its question is not sent', async () => {
  const { store, draft } = await start()
  await store.sendMessageV2('Unlock an account', '', false)
  expect(store.isAwaitingApproval).toBe(true)
  type(draft, 'A long question')
  draft.sendQuestion(draft.draftText)
  expect(draft.draftText).toBe('A long question')

  // While an answer is running, nothing is sent, and the answer goes on.
  store.clearAgentChat()
  await assistant.setPace(1)
  draft.sendQuestion('Hello')
  expect(draft.draftText).toBe('A long question')
  draft.sendQuestion(draft.draftText)
  expect(store.messageList).toHaveLength(2)
  expect(store.isLoadingGenerative).toBe(true)
  expect(draft.draftText).toBe('A long question')
  void store.pauseGeneration()
  draft.sendQuestion(draft.draftText)
  expect(draft.draftText).toBe('')
})

test('a question that failed to send returns to the field with its file, unless there is new text', async () => {
  const { store, draft } = await start()
  const file = { uri: 'data:image/png;base64,aGVsbG8=', name: 'a.png', type: 'image/png', size: 5 }
  await store.uploadAttachment('agent-101', file)
  const send = async (text: string, meanwhile = '') => {
    await assistant.fail('messages/v2/ask')
    type(draft, text)
    draft.sendQuestion(draft.draftText)
    expect(store.pendingAttachments).toHaveLength(0)
    type(draft, meanwhile)
    await until(() => !store.isLoadingAiChatBot)
  }
  await send('What is this?')
  expect(draft.draftText).toBe('What is this?')
  expect(store).toMatchObject({ messageList: [], sentConversationAttachmentCount: 0 })
  expect(store.uploadedAttachmentIds).toHaveLength(1)

  await send('What is this?', 'And that?')
  expect(draft.draftText).toBe('And that?')
  expect(store.lastMessage?.isCutOff).toBe(true)
})

test('nothing is sent while a file is uploading', async () => {
  const { store, draft } = await start()
  const file = { uri: 'data:image/png;base64,aGVsbG8=', name: 'a.png', type: 'image/png', size: 5 }
  const upload = store.uploadAttachment('agent-101', file)
  type(draft, 'What is this?')
  expect(draft.canSend).toBe(false)
  draft.sendQuestion(draft.draftText)
  expect(store.messageList).toHaveLength(0)
  await upload
  type(draft, ' ')
  expect(draft.canSend).toBe(true)
  draft.sendQuestion(draft.draftText)
  await until(() => !store.isLoadingAiChatBot)
  expect(store.messageList[0]?.userAttachments).toMatchObject([{ fileName: 'a.png' }])
})

test.each([
  ['', 'Said'],
  [' \n', 'Said'],
  ['Typed', 'Typed Said'],
])('a transcript is appended to %j', async (typed, text) => {
  const { draft } = await start()
  type(draft, typed)
  draft.addTranscript('Said')
  expect(draft.draftText).toBe(text)
})
