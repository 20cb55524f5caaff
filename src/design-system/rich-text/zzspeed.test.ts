import { appendSeeMoreHtml, decodeHTML, decodeHtmlToMessage } from '@/foundation/helpers/native/richText'
import { formatText } from './formatText'
import { layoutHtml } from './layoutHtml'
import { linkHashtags } from './linkHashtags'
import { parseHtml } from './parseHtml'
import { tableHtml } from './tableHtml'

const N = 20000
const r = (s: string) => s.repeat(Math.floor(100000 / s.length))
const cases: Record<string, string> = {
  nested: '<div>'.repeat(N / 2) + 'deep' + '</div>'.repeat(N / 2),
  nestedBlock: '<blockquote>'.repeat(4000) + 'deep' + '</blockquote>'.repeat(4000),
  titles: r('<title>a</title>'),
  opens: r('<p>'),
  lt: r('<'),
  ltp: r('<p '),
  spans: r('<span>'),
  div: r('<div>x'),
  a: r('<a>'),
  aa: r('<a '),
  q: r('<a b="'),
  qq: r("<a b='"),
  mix: r('<a"\''),
  li: r('<li>a'),
  td: r('<td>a'),
  ends: r('<b>x</i>'),
  br: r('a<br>'),
  bi: r('a<i></i>'),
  spaces: ' '.repeat(100000) + 'x',
  attrs: '<a ' + 'b '.repeat(50000) + '<',
  attrs2: '<a' + ' '.repeat(99000) + '<',
  comments: r('<!--'),
  stars: r('*B*'),
  url: r('*URL*['),
  url2: r('http://a.'),
  amp: r('&lt;body&gt;'),
  body: r('<body>'),
  words: 'x'.repeat(100000),
  nl: r('\n'),
  style: r('<i style="color:          ">'),
  hash: r('#'),
  text: r('I <3 you '),
  table: r('<table><tr><td>'),
}
test('speed', () => {
  const rows: string[] = []
  for (const [name, html] of Object.entries(cases)) {
    const t = (f: () => unknown) => {
      const s = performance.now()
      let e = ''
      try {
        f()
      } catch (x) {
        e = String(x).slice(0, 40)
      }
      return Math.round(performance.now() - s) + e
    }
    let tree: any
    const row: any = {
      parse: t(() => {
        tree = parseHtml(html)
      }),
      layout: t(() => layoutHtml(tree, { hasFrames: false })),
      table: t(() => tree.map(tableHtml)),
      decode: t(() => decodeHTML(html)),
      message: t(() => decodeHtmlToMessage(html)),
      more: t(() => appendSeeMoreHtml(html, 'x', 260)),
      hash: t(() => linkHashtags(html + ' #a', ['#a'])),
    }
    rows.push(
      name +
        ' ' +
        Object.entries(row)
          .filter(([, v]) => parseInt(v as string) > 30 || /\D/.test(v as string))
          .map(([k, v]) => k + ':' + v)
          .join(' '),
    )
  }
  console.log(rows.join('\n'))
}, 600000)
