import { AiChatBoxHelper } from './AiChatBoxHelper'
import type { StoredGroup, StoredMessage } from './historyRecords'

const { splitMentions, formatConversationMessageItem, extractPendingApproval } = AiChatBoxHelper
const toolCall = { id: '1', tool: 'search', args: {}, status: 'success' }
const request = { actionRequests: [{ name: 'write_file' }] }

const item = (fields: Partial<StoredMessage>): StoredMessage => ({
  id: 'm',
  sender: 'assistant',
  message: 'Hi',
  createdAt: '2026-01-01T00:00:00Z',
  ...fields,
})

test('text is split at mentions, and a mention without an id stays text', () => {
  expect(splitMentions('Ask <mention>a1</mention> or <mention></mention>')).toEqual([
    { type: 'text', value: 'Ask ' },
    { type: 'mention', agentId: 'a1' },
    { type: 'text', value: ' or <mention></mention>' },
  ])
  expect(splitMentions('')).toEqual([])
})

test('file names are decoded where that is possible', () => {
  const attachments = ['a%20b.pdf', '100% done.pdf'].map((originalFileName, index) => ({
    attachment: { id: String(index), originalFileName, sizeBytes: 1, mimeType: 'application/pdf' },
  }))
  const names = (sender: string) =>
    formatConversationMessageItem(item({ sender, attachments }), 'en').userAttachments?.map(
      ({ fileName }) => fileName,
    )
  expect(names('user')).toEqual(['a b.pdf', '100% done.pdf'])
  expect(names('assistant')).toEqual([])
})

test('stored blocks and stored groups are both converted to segments', () => {
  const segments = (metadata: StoredMessage['metadata']) =>
    formatConversationMessageItem(item({ metadata }), 'en').historySegments
  const text = { type: 'text' as const, text: 'a' }
  const call = { type: 'tool_call' as const, toolCall }
  const tools = { type: 'tools', calls: [toolCall, toolCall] }
  expect(segments({ blocks: [text, text, call, call, text, { type: 'design_note', text: 'n' }] })).toEqual([
    { type: 'text', content: 'aa' },
    tools,
    { type: 'text', content: 'a' },
    { type: 'reasoning', text: 'n' },
  ])
  const groups: StoredGroup[] = [
    { steps: [{ type: 'reasoning', text: 'r', summary: 's', blockIndex: 2 }, call, call], final: text },
    { final: text },
    ...([null, { steps: [null] }] as never[]),
  ]
  expect(segments({ groups })).toEqual([
    { type: 'reasoning', text: 'r', summary: 's', blockIndex: 2 },
    tools,
    { type: 'text', content: 'aa' },
  ])
  expect(segments({ groups: [], blocks: [text] })).toEqual([])
})

test.each<[string, StoredGroup[], boolean]>([
  ['waits', [{ final: { type: 'approval_request', request, decisions: [] } }], true],
  ['is decided', [{ final: { type: 'approval_request', request, decisions: [{ type: 'approve' }] } }], false],
  [
    'is an earlier one',
    [{ final: { type: 'approval_request', request } }, { final: { type: 'text', text: 'a' } }],
    false,
  ],
])('a stored request that %s', (_, groups, isPending) => {
  const expected = isPending ? { type: 'approval_request', ...request } : null
  expect(extractPendingApproval({ groups })).toEqual(expected)
})
