import {
  applyMentionDeletion,
  buildMentionQuestion,
  findMentionQuery,
  splitMentionSegments,
} from './mentions'

const agent = (id: string, name: string) => ({ id, name })
const sales = agent('s', ' Sales ')
const bot = agent('b', 'Sales Bot')
const other = agent('o', 'Sales')

test.each([
  ['', [sales], ''],
  ['Nobody here', [sales], 'Nobody here'],
  ['Ask @Sales Bot and @Sales', [sales, bot], 'Ask <mention>b</mention> and <mention>s</mention>'],
  ['Ask @Sales Botany', [sales, bot], 'Ask <mention>s</mention> Botany'],
  ['@Sales, x@Sales@Sales🙂', [sales], '<mention>s</mention>, x<mention>s</mention><mention>s</mention>🙂'],
  ['@Salesộ @Sales1 @Sales_ @sales', [sales], '@Salesộ @Sales1 @Sales_ @sales'],
  [' @Sales\n', [other, sales], ' <mention>o</mention>\n'],
])('the mentions in %j become tags', (text, agents, question) => {
  expect(buildMentionQuestion(text, agents)).toBe(question)
  const pieces = splitMentionSegments(text, agents)
  expect(pieces.map((piece) => piece.text).join('')).toBe(text)
  expect(pieces.filter(({ highlighted }) => highlighted)).toHaveLength(question.split('<mention>').length - 1)
})

test.each([
  ['the last letter of a name', 'Ask @Sales Bot now', 'Ask @Sales Bo now', 'Ask | now'],
  ['the space behind it', 'Ask @Sales Bot now', 'Ask @Sales Botnow', undefined],
  ['from one mention into the next', 'a @Sales, @Sales Bot b', 'a @Sat b', 'a | b'],
  ['an equal letter before a mention', '@@Sales', '@Sales', '@|'],
  ['a selection with something else', 'Ask @Sales now', 'Ask @Sx now', undefined],
  ['everything', '@Sales', '', '|'],
  ['everything without a mention', 'Sales', '', undefined],
  ['nothing: typing into a name', '@Sales', '@Saxles', undefined],
])('deleting %s', (_, before, after, left) => {
  const result = applyMentionDeletion(before, after, [sales, bot])
  expect(result && `${result.text.slice(0, result.caret)}|${result.text.slice(result.caret)}`).toBe(left)
})

test.each([
  ['@|', ''],
  ['one\n@SA|les', 'sa'],
  ['hi @sales|', 'sales'],
  ['hi @sales |', undefined],
  ['请@销|', '销'],
  ['a@b|', undefined],
  ['@a@b|', undefined],
])('at the caret in %j the mention query is %j', (drawing, query) => {
  const caret = drawing.indexOf('|')
  const found = findMentionQuery(drawing.replace('|', ''), caret)
  expect(found?.query).toBe(query)
  if (found) expect(drawing.slice(found.start, found.end).toLowerCase()).toBe(`@${query}`)
})
