import { createEventReader, type StreamCallbacks } from './streamEvents'

/** Passes the parts to a reader and returns the callbacks it called. */
function read(...parts: string[]) {
  const calls: unknown[][] = []
  const callbacks = new Proxy({} as StreamCallbacks, {
    get:
      (_, name) =>
      (...values: unknown[]) =>
        calls.push([name, ...values]),
  })
  const take = createEventReader(callbacks)
  parts.forEach(take)
  return calls
}

const a = 'data: {"response":"a"}'
const b = 'data: {"response":"b"}'
const both = [
  ['onChunk', 'a'],
  ['onChunk', 'b'],
]

test.each<[string, string[], unknown[][]]>([
  ['lines with and without a carriage return', [`${a}\r\n${b}\n`], both],
  ['an event cut into two arrivals', [a.slice(0, 9), `${a.slice(9)}\n${b}\n`], both],
  ['two events on one line', [`${a}   ${b}\n`], both],
  ['two events on one line, their spaces arriving alone', [a, '  ', `${b}\n`], both],
  ['two events without anything between them', [`${a}${b}\n`], []],
  ['a last line without its end', [`${a}\n${b}`], [['onChunk', 'a']]],
  [
    'markers, noise and broken lines',
    ['data: [START]\n: hello\ndata:{"response":"x"}\ndata: {"respon\ndata: 7\n', `${a}\ndata: [DONE]\n`],
    [['onChunk', 'a']],
  ],
  ['text, whatever its type', ['data: {"type":"tool_call","response":"a"}\n'], [['onChunk', 'a']]],
  [
    'a type before a message id',
    ['data: {"type":"conversation","id":"c","messageId":"m"}\ndata: {"type":"new","messageId":"m"}\n'],
    [
      ['onConversation', 'c', undefined],
      ['onDone', 'm'],
    ],
  ],
  [
    'a tool call without arguments',
    ['data: {"type":"tool_call","id":"1","tool":"t"}\n'],
    [['onToolCall', '1', 't', {}]],
  ],
])('reads %s', (_, parts, calls) => {
  expect(read(...parts)).toEqual(calls)
})

test('a callback that throws does not end the answer', () => {
  const onDone = jest.fn()
  const onChunk = () => {
    throw new Error('broken')
  }
  createEventReader({ onChunk, onDone })(`${a}\ndata: {"messageId":"m"}\n`)
  expect(onDone).toHaveBeenCalledWith('m')
})
