import { cutMarks, deleteMention, hashtagsOf, insertMention, mentionKeyword, toRawText } from './mentionText'

const person = (userId: string, displayName: string) => ({ userId, domain: userId, displayName })
const anna = person('1', 'Anna Le')
const annaThi = person('2', 'Anna Le Thi')
const otherAnna = person('3', 'Anna Le')

/** "|" marks the caret. */
const at = (drawing: string) => ({ text: drawing.replace('|', ''), caret: drawing.indexOf('|') })
const drawn = ({ text, caret }: { text: string; caret: number }) =>
  `${text.slice(0, caret)}|${text.slice(caret)}`

test.each([
  ['Hi Anna Le Thi and Anna Le', [anna, annaThi], 'Hi {{2}} and {{1}}'],
  ['Anna Le', [anna, otherAnna], '{{3}}'],
  ['Anna Le, anna le', [anna], '{{1}}, anna le'],
  ['C++ (a.b)', [person('4', 'C++ (a.b)'), person('5', '')], '{{4}}'],
])('the names in %j are replaced with user id tokens', (text, people, raw) => {
  expect(toRawText(text, people)).toBe(raw)
})

test.each([
  ['@|', ''],
  ['Hello @an|', 'an'],
  ['first line\n@Lý|', 'Lý'],
  ['a@b|', 'b'],
  ['@a|n', undefined],
  ['@an |', undefined],
  ['hello|', undefined],
])('at the caret in %j the mention keyword is %j', (drawing, keyword) => {
  const { text, caret } = at(drawing)
  expect(mentionKeyword(text, caret)).toBe(keyword)
})

test.each([
  ['Hello @an|', 'Hello Anna Le |'],
  ['@an and @an|', 'Anna Le and Anna Le |'],
  ['@anh met @an|', '@anh met Anna Le |'],
  ['me@home.com @|', 'me@home.com Anna Le |'],
  ['Lunch @ noon with @|', 'Lunch @ noon with Anna Le |'],
  ['@an| is here', 'Anna Le |is here'],
  ['Thanks @anna.le|', 'Thanks Anna Le |'],
  ['@an|\nnext', 'Anna Le|\nnext '],
  ['hello|', 'hello |'],
])('choosing Anna Le turns %j into %j', (before, after) => {
  expect(drawn(insertMention(at(before), 'Anna Le'))).toBe(after)
})

test.each([
  ['a deletion at the end of a name removes all of it', 'Hi Anna Le|', 'Hi Anna L', 'Hi |'],
  ['the longest matching name is removed', 'Hi Anna Le Thi|', 'Hi Anna Le Th', 'Hi |'],
  ['a deletion after another letter removes no name', 'Hi Anna Lex|', 'Hi Anna Le', undefined],
  ['typing after a name removes nothing', 'Hi Anna Le|', 'Hi Anna Le!', undefined],
])('%s', (_, before, edited, after) => {
  const { text, caret } = at(before)
  const left = deleteMention(text, { start: caret, end: caret }, edited, ['Thi', 'Anna Le', 'Anna Le Thi'])
  expect(left && drawn(left)).toBe(after)
})

test('deleting a selection that ends in a name stays as it is', () => {
  expect(deleteMention('Hi Anna Le', { start: 0, end: 10 }, '', ['Anna Le'])).toBeUndefined()
})

test('marks hashtags, addresses and names', () => {
  const marked = cutMarks(['Anna Le'])('# #news of Anna Le at https://a.vn/#top.').flatMap(
    ({ text, highlighted }) => (highlighted ? text : []),
  )
  expect(marked).toEqual(['#', '#news', 'Anna Le', 'https://a.vn/#top'])
  expect(hashtagsOf('see # and #news #news')).toEqual(['#', '#news', '#news'])
  expect(hashtagsOf('https://a.vn/edit#gid=0 #news')).toEqual(['#news'])
})
