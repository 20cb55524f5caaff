import { type AnswerPiece, getCopyableMessage, parseMessageSegments, reorderSegments } from './answerPieces'

const block = (name: string, payload: unknown) =>
  `====${name}====\n${typeof payload === 'string' ? payload : JSON.stringify(payload)}\n====END_${name}====`

/** Describes a piece by its text or by the kind of its block. */
const short = (piece: AnswerPiece) => {
  if (piece.kind === 'text') return piece.content
  if (piece.kind === 'pending_block') return `pending ${piece.blockType}`
  return piece.kind
}
const pieces = (text: string) => parseMessageSegments(text).map(short)

const media = block('MEDIA', { type: 'media', items: [{ url: 'https://a.b/c.png' }] })
const ideas = block('SUGGESTIONS', { type: 'suggestions', items: ['And then?'] })

test.each<[string, string, string[]]>([
  ['plain text', 'Hello', ['Hello']],
  ['nothing but blanks', ' \n ', []],
  ['a block between two texts', `One\n${media}\nTwo`, ['One\n', 'media', '\nTwo']],
  ['blank text between blocks', `${media}\n \n${ideas}`, ['media', 'suggestions']],
  ['the payload decides, not the marker', block('SUGGESTIONS', { type: 'references' }), ['references']],
  ['a payload that is no JSON', `One${block('MEDIA', '{"type":')}Two`, ['One', 'Two']],
  ['a payload of a type unknown here', `One${block('MEDIA', { type: 'film' })}`, ['One']],
  ['a block that is still arriving', `One\n====MEDIA====\n{"type": "me`, ['One\n', 'pending MEDIA']],
  ['a marker that has arrived in part', 'One\n====MEDI', ['One\n====MEDI']],
  ['a payload on the line of its marker', '====MEDIA===={}\n====END_MEDIA====', ['pending MEDIA']],
  ['an open block before a complete one', `====CLOSING====\n{${media}`, ['====CLOSING====\n{', 'media']],
  ['a block closed by another name', '====MEDIA====\n{}\n====END_CLOSING====', ['pending MEDIA']],
])('%s', (_, text, expected) => expect(pieces(text)).toEqual(expected))

test('unreadable items of a block are skipped, the others stay', () => {
  const texts = block('SUGGESTIONS', { type: 'suggestions', items: [null, 'And then?', {}] })
  const sources = block('REFERENCES', { type: 'references', items: ['x', null, { title: 'Leave' }] })
  expect(parseMessageSegments(texts + sources)).toMatchObject([
    { items: ['And then?'] },
    { items: [{ title: 'Leave' }] },
  ])
  expect(parseMessageSegments(block('MEDIA', { type: 'media', items: 'x' }))).toMatchObject([{ items: [] }])
})

test('missing fields of a block get default values', () => {
  expect(parseMessageSegments(block('MEDIA', { type: 'media', intro: null }))).toEqual([
    { kind: 'media', intro: '', items: [] },
  ])
  expect(parseMessageSegments(block('ASK_COLLEAGUES_TOOL', { type: 'ask_colleagues_tool' }))).toEqual([
    { kind: 'ask_colleagues_tool', intro: '', data: {} },
  ])
})

test('texts and media come first, then the other blocks in a fixed order, an incomplete one last', () => {
  const kinds = [
    'suggestions',
    'closing',
    'references',
    'support_contact',
    'attachments',
    'ask_colleagues_tool',
  ]
  const text = `One${kinds.map((type) => block('CLOSING', { type })).join('')}${media}Two====REFERENCES====`
  expect(reorderSegments(parseMessageSegments(text)).map(short)).toEqual([
    'One',
    'media',
    'Two',
    'support_contact',
    'references',
    'attachments',
    'closing',
    'ask_colleagues_tool',
    'suggestions',
    'pending REFERENCES',
  ])
  expect(reorderSegments(parseMessageSegments(`One${ideas}Two====MEDIA====`)).map(short)).toEqual([
    'One',
    'Two',
    'pending MEDIA',
    'suggestions',
  ])
})

test('copied text leaves out blocks that only make sense in the chat', () => {
  const closing = block('CLOSING', { type: 'closing', text: 'Bye' })
  expect(getCopyableMessage(`One\n\n${ideas}\n\n\nTwo\n${media}\n${closing}\n`)).toBe(`One\n\nTwo\n${media}`)
})
