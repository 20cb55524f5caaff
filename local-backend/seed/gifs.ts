/** The search looks for a word in `words`. An empty search finds all. */
export const GIFS = [
  { id: 'party', words: 'party popper celebrate congrats yay', aspectRatio: 1 },
  { id: 'clap', words: 'clap applause bravo well done', aspectRatio: 1 },
  { id: 'thumbs-up', words: 'thumbs up ok good agree', aspectRatio: 1 },
  { id: 'laugh', words: 'laugh haha funny joy', aspectRatio: 1 },
  { id: 'heart', words: 'heart love thanks', aspectRatio: 1 },
  { id: 'rocket', words: 'rocket launch go fast', aspectRatio: 1 },
  { id: 'coffee', words: 'coffee morning break', aspectRatio: 1 },
  { id: 'wave', words: 'wave hello hi bye', aspectRatio: 1 },
  { id: 'cake', words: 'cake birthday happy', aspectRatio: 1 },
  { id: 'mind-blown', words: 'mind blown wow surprise', aspectRatio: 1 },
]
