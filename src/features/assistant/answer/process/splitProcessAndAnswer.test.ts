import type { MessageSegment } from '../../model/segments'
import { latestHeading, latestSummary, splitProcessAndAnswer } from './splitProcessAndAnswer'

const text = (content: string): MessageSegment => ({ type: 'text', content })
const thought = (words: string, summary?: string): MessageSegment => ({
  type: 'reasoning',
  text: words,
  summary,
})
const tools: MessageSegment = { type: 'tools', calls: [] }
const file: MessageSegment = { type: 'artifact_file', file: { path: 'a', title: 'A' } }
const [a, b] = [text('A'), text('B')]
const why = thought('Why')

test.each<[string, MessageSegment[], MessageSegment[], MessageSegment[]]>([
  ['text that another step follows belongs to the process', [a, tools, b], [a, tools], [b]],
  ['with a file, all texts belong to the answer', [why, a, file, tools, b], [why, tools], [a, b, file]],
  ['without text after the last step the answer is empty', [a, tools], [a, tools], []],
  ['only texts', [a, b], [], [a, b]],
])('%s', (_, segments, process, answer) => {
  expect(splitProcessAndAnswer(segments)).toEqual({ process, answer })
})

test('summary and heading come from the latest reasoning segment that has them', () => {
  const segments = [thought('**Old**', 'Summed up'), thought(' **Look up** the rules\n**Then**'), tools]
  expect(latestSummary(segments)).toBe('Summed up')
  expect(latestHeading(segments)).toBe('Look up')
  expect(latestHeading([thought('Just thinking **hard**')])).toBe('Just thinking **hard**')
  expect([latestSummary([tools]), latestHeading([tools])]).toEqual(['', ''])
})
