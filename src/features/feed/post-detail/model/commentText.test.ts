import type { FeedComment } from '../../model/FeedComment'
import { canSend, type WrittenComment } from './canSend'
import { copyTextOf, editOf } from './commentText'

const anna = { userId: '1', domain: 'anna', displayName: 'Anna Le' }

test.each<[string, Partial<WrittenComment>, boolean]>([
  ['nothing', {}, false],
  ['blanks', { message: '   ' }, false],
  ['a word', { message: 'Hi' }, true],
  ['a picture alone', { storageMedias: [{}] }, true],
  ['a GIF alone', { gif: {} }, true],
  ['an unfinished mention', { message: '@an', gif: {} }, false],
  ['a reply with the name alone', { message: '{{1}} ', initialComment: { message: 'Anna Le ' } }, true],
  ['an edit that begins with "@"', { message: '@all', initialComment: { message: 'all' } }, true],
  ['an edit that takes everything out', { initialComment: { message: 'Hi' } }, false],
])('%s: whether it can be sent', (_, written, answer) => {
  expect(canSend({ message: '', storageMedias: [], ...written })).toBe(answer)
})

test.each([
  ['{{1}} &amp; {{2}}', { 1: anna }, 'Anna Le & {{2}}', 'Anna Le &amp; {{2}} '],
  ['a &lt; b', {}, 'a < b', 'a &lt; b'],
  ['plain', undefined, 'plain', 'plain'],
])('%j is decoded for copying, but not for editing', (message, mention, copied, edited) => {
  expect(copyTextOf({ message, mention })).toBe(copied)
  expect(editOf({ message, mention } as FeedComment).message).toBe(edited)
})
