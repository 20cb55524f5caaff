import { AiChatbotModel } from './AiChatbotModel'
import type { ApprovalAction } from './approval'

const newAnswer = () => {
  const answer = AiChatbotModel.create({
    id: 'a',
    type: 'receiver',
    languageDefault: 'en',
    message: { en: '' },
  })
  answer.startStream()
  return answer
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the first chunk is applied at once, later ones together every 120 ms', () => {
  const answer = newAnswer()
  answer.appendStreamChunk('One')
  expect(answer.segments).toEqual([{ type: 'text', content: 'One' }])
  answer.appendStreamChunk(', two')
  jest.advanceTimersByTime(50)
  answer.appendStreamChunk(', three')
  jest.advanceTimersByTime(69)
  expect(answer.messageTemp).toBe('One')
  jest.advanceTimersByTime(1)
  expect(answer.segments).toEqual([{ type: 'text', content: 'One, two, three' }])
})

test('segments keep the order of their events, also within one flush', () => {
  const answer = newAnswer()
  answer.appendReasoningChunk('Hm', 1)
  answer.appendReasoningChunk('…', 1)
  answer.appendReasoningChunk('But', 2)
  answer.setReasoningSummary(1, 'Thinking')
  answer.appendStreamChunk('a')
  answer.addToolCall('1', 'search', {})
  answer.addToolCall('2', 'search', {})
  answer.updateToolCallResult('1', 'error', 'Nothing')
  answer.updateToolCallResult('9', 'success')
  const artifact = { identifier: 'x', artifactType: 'text/html', content: '<b' }
  answer.upsertArtifact(artifact)
  answer.upsertArtifact({ ...artifact, content: '<b>' })
  answer.setDesignNote('Blue', 3)
  answer.appendStreamChunk('b')
  answer.completeStream()
  // Late text is dropped, a late tool call is not.
  answer.appendStreamChunk('c')
  answer.setDesignNote('Red', 3)
  answer.addToolCall('3', 'search', {})
  expect(answer.segments).toEqual([
    { type: 'reasoning', text: 'Hm…', blockIndex: 1, summary: 'Thinking' },
    { type: 'reasoning', text: 'But', blockIndex: 2 },
    { type: 'text', content: 'a' },
    {
      type: 'tools',
      calls: [
        { id: '1', tool: 'search', args: {}, status: 'error', summary: 'Nothing' },
        { id: '2', tool: 'search', args: {}, status: 'running' },
      ],
    },
    { type: 'artifact', artifact: { ...artifact, content: '<b>' } },
    { type: 'reasoning', text: 'Blue', blockIndex: 3 },
    { type: 'text', content: 'b' },
    { type: 'tools', calls: [{ id: '3', tool: 'search', args: {}, status: 'running' }] },
  ])
  expect(answer.messageForLanguage).toBe('ab')
})

test('pictures in the text come first, then those of media blocks without duplicates', () => {
  const answer = newAnswer()
  const [one, two] = ['https://a.test/1.png', 'https://a.test/2.webp']
  const block = (payload: string) => `====MEDIA====\n${payload}\n====END_MEDIA====\n`
  const items = JSON.stringify({ type: 'media', items: [{ url: two }, { url: 'https://a.test/3' }] })
  answer.appendStreamChunk(`${one} ${one}\n${block(items)}${block('{broken')}`)
  expect(answer.imagesMedia.map(({ path }) => path)).toEqual([one, one, two, 'https://a.test/3'])
})

test('an approval request without content is not pending, and broken fields are repaired', () => {
  const answer = newAnswer()
  const isWaiting = (...actionRequests: ApprovalAction[]) => {
    answer.setPendingApproval({ type: 'approval_request', actionRequests })
    return answer.hasPendingApproval
  }
  const name = 'request_clarification'
  expect([isWaiting(), isWaiting({ name })]).toEqual([false, false])
  expect([isWaiting({ name, args: { questions: [] } }), isWaiting({ name: 'write_file' })]).toEqual([
    true,
    true,
  ])
  // A null question must not prevent answers to the others.
  isWaiting(null as never, { name, args: { questions: [null, { id: 'a', question: 'Which?' }] } })
  expect(answer.pendingClarificationQuestions).toEqual([{ id: 'a', question: 'Which?' }])
  // Nor may a field of the wrong type.
  const details = { rows: [{ label: 'Days', value: { from: 1 } }], title: 7 }
  const questions = [{ id: 1, question: ['a'], options: [{ label: 2 }, 'x'] }]
  isWaiting({ name, args: { questions } } as never, { name: 'write_file', details } as never)
  expect(answer.pendingClarificationQuestions).toEqual([
    { id: '1', question: '["a"]', options: [{ label: '2' }] },
  ])
  expect(answer.pendingDestructiveActions).toEqual([
    { name: 'write_file', details: { title: '7', rows: [{ label: 'Days', value: '{"from":1}' }] } },
  ])
})
