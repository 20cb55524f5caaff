import { type MarkdownNode, parseInline, parseMarkdown } from './parseMarkdown'

const shown = (nodes: MarkdownNode[]): string =>
  nodes
    .map(({ type, text, children }) => (type === 'strong' ? `[${shown(children)}]` : text + shown(children)))
    .join('')

test.each([
  ['**注意：**请在周五前提交', '[注意：]请在周五前提交'],
  ['请看**“报告”**部分', '请看[“报告”]部分'],
  ['**หมายเหตุ:**กรุณาส่ง', '[หมายเหตุ:]กรุณาส่ง'],
  ['2 ** 3，价格 ** 2', '2 ** 3，价格 ** 2'],
  ['5*200*12 = 12,000', '5*200*12 = 12,000'],
  ['姓名*、电话*', '姓名*、电话*'],
  ['One<br>two<br>\nthree', 'One\ntwo\nthree'],
  ['[Policy](https://a.b/Leave Policy (1).pdf) is new', 'Policy is new'],
])('%j is shown as %j', (text, expected) => expect(shown(parseInline(text))).toBe(expected))

test('a list of sources is shown', () => {
  expect(shown(parseMarkdown('[1]: https://a.b'))).toBe('[1]: https://a.b')
})
