import { highlightPieces } from './highlightPieces'

const marked = (sentence: string, words: string[], autoEscape?: boolean) =>
  highlightPieces(sentence, words, autoEscape)
    .map(({ text, highlighted }) => (highlighted ? `[${text}]` : text))
    .join('')

it.each([
  ['every occurrence', 'a cat, a dog, a Cat', ['cat'], 'a [cat], a dog, a [Cat]'],
  [
    'words with special characters of regular expressions',
    'C++ (#12) or C',
    ['C++', '(#12)'],
    '[C++] [(#12)] or C',
  ],
  ['the longer of two overlapping words', 'Lan Anh', ['Lan', 'Lan Anh'], '[Lan Anh]'],
  ['nothing for no words', 'As it is', ['', ''], 'As it is'],
])('marks %s', (_, sentence, words, expected) => {
  expect(marked(sentence, words)).toBe(expected)
})

it('treats words as regular expressions if autoEscape is false, and ignores empty matches', () => {
  expect(marked('Room 12', ['\\d*'], false)).toBe('Room [12]')
})
