import { unprotect } from 'mobx-state-tree'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { type AiChatbotStore, createAiChatbotStore } from './AiChatbotStore'
import { withAssistant } from './testing/withAssistant'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))
// Polling for the indexing status would take seconds.
jest.mock('@/foundation/helpers/sleep', () => ({
  sleep: () => new Promise((resolve) => setTimeout(resolve, 100)),
}))

const assistant = withAssistant()

const file = (name: string, type = 'image/png') => ({
  uri: `data:${type};name=${name};base64,aGVsbG8=`,
  name,
  type,
  size: 5,
})
const upload = (store: AiChatbotStore, name: string) => store.uploadAttachment('agent-101', file(name))
const creations = async () => (await assistant.asked('conversations/init')).length

test('files added together share one conversation, and go with the next question', async () => {
  const store = await assistant.start()
  await assistant.fail('conversations/init')
  await upload(store, 'unlucky.png')
  expect(store.pendingAttachments).toMatchObject([{ failed: true }])

  const uploads = ['a.png', 'Báo cáo.png', 'a.png'].map((name) => upload(store, name))
  expect(store.isUploadingAnyAttachment).toBe(true)
  await Promise.all(uploads)
  expect(store.uploadedAttachmentIds).toHaveLength(2)
  expect(await creations()).toBe(2)

  const conversation = store.agentConversationId
  await store.sendMessageV2('What is on these pictures?', 'agent-101', false)
  expect(store.agentConversationId).toBe(conversation)
  expect(store.messageList[0]?.userAttachments.map(({ fileName }) => fileName)).toEqual([
    'a.png',
    'Báo cáo.png',
  ])
  // The failed file stays in the list, so that the user can remove it.
  expect(store.pendingAttachments).toMatchObject([{ fileName: 'unlucky.png' }])
  expect(store.sentConversationAttachmentCount).toBe(2)
  await store.loadConversationAttachmentCount(conversation!)
  expect(store.sentConversationAttachmentCount).toBe(2)
  const [latest] = (await AiChatbotServices.getConversationAttachments(conversation!)).items
  const view = await AiChatbotServices.getAttachmentViewUrl(latest!.id)
  expect([latest!.originalFileName, view.originalFileName]).toEqual(['Báo cáo.png', 'Báo cáo.png'])
})

test('a file that is added during the first answer joins its conversation', async () => {
  const store = await assistant.start()
  await assistant.setPace(1)
  const answer = store.sendMessageV2('Hello', 'agent-101', false)
  await upload(store, 'late.png')
  await answer
  expect(await creations()).toBe(0)
  expect(store.uploadedAttachmentIds).toHaveLength(1)
  expect(await assistant.asked(`conversations/${store.agentConversationId}/attachments`)).toEqual(['POST'])
})

test('an upload started in a previous chat does not open its conversation in the new one', async () => {
  const store = await assistant.start()
  await assistant.fail('conversations/init', { delay: 60 })
  const abandoned = upload(store, 'old.png')
  store.clearAgentChat()
  await upload(store, 'new.png')
  const conversation = store.agentConversationId
  await abandoned
  expect(store.agentConversationId).toBe(conversation)
  expect(store.pendingAttachments).toMatchObject([{ fileName: 'new.png', failed: false }])
})

test.each([
  ['speech', 2000, 'How many days of leave do I have left?'],
  ['silence', 10, ''],
])('a recording of %s', async (_, size, text) => {
  const store = await assistant.start()
  const recording = `data:audio/webm;base64,${btoa('x'.repeat(size))}`
  expect(await store.transcribeRecording(recording, 'audio/webm')).toBe(text)
  await assistant.fail('transcription')
  expect(await store.transcribeRecording(recording)).toBeUndefined()
  expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'copilot.voice_transcription_failed' })
  expect(store.isTranscribing).toBe(false)
})

test.each([
  { sent: 0, good: 7, failed: 3, slots: 0, limit: 'message' },
  { sent: 20, good: 5, failed: 0, slots: 0, limit: 'conversation' },
  { sent: 0, good: 4, failed: 0, slots: 6, limit: 'message' },
  { sent: 15, good: 0, failed: 0, slots: 10, limit: 'conversation' },
])('$sent files sent, $good in the tray and $failed failed: room for $slots', (given) => {
  const store = createAiChatbotStore().create()
  unprotect(store)
  const entry = { id: '', localUri: '', fileName: '', sizeBytes: 1, mimeType: '' }
  store.sentConversationAttachmentCount = given.sent
  store.pendingAttachments = Array.from({ length: given.good + given.failed }, (_, index) => ({
    ...entry,
    failed: index < given.failed,
  }))
  expect([store.remainingAttachmentSlots, store.attachmentLimitType]).toEqual([given.slots, given.limit])
})
