import { highlightPieces } from './highlightPieces'

const marked = (sentence: string, words: string[], autoEscape?: boolean) =>
  highlightPieces(sentence, words, autoEscape)
    .map(({ text, highlighted }) => (highlighted ? `[${text}]` : text))
    .join('')

it.each([
  ['every occurrence', 'a cat, a dog, a Cat', ['cat'], 'a [cat], a dog, a [Cat]'],
  ['characters with a meaning in patterns', 'C++ (#12) or C', ['C++', '(#12)'], '[C++] [(#12)] or C'],
  ['the longer of two overlapping words', 'Lan Anh', ['Lan', 'Lan Anh'], '[Lan Anh]'],
  ['nothing for no words', 'As it is', ['', ''], 'As it is'],
])('marks %s', (_, sentence, words, expected) => {
  expect(marked(sentence, words)).toBe(expected)
})

it('takes words as patterns on request, those that match nothing included', () => {
  expect(marked('Room 12', ['\\d*'], false)).toBe('Room [12]')
})
