import { formatText, textToHtml } from './formatText'
import { type Block, layoutHtml, type Run } from './layoutHtml'
import { linkHashtags } from './linkHashtags'
import { type HtmlElement, parseHtml } from './parseHtml'
import { tableHtml } from './tableHtml'

const seeMore = 'See more'
const runsOf = (blocks: Block[]): Run[] =>
  blocks.flatMap((block) => (block.kind === 'text' ? block.runs : []))
const textOf = (blocks: Block[]) =>
  blocks
    .map((block) => (block.kind === 'text' ? runsOf([block]).map(({ text }) => text) : []).join(''))
    .join('|')

const x = (count: number) => 'x'.repeat(count)

test.each([
  ['260 characters stay whole', x(260), x(260)],
  ['261 are cut', x(261), `${x(260)}...See more`],
  ['tags and line breaks do not count', `<b>${x(200)}</b>\n${x(60)}`, `${x(200)}\n${x(60)}`],
  ['the see-more link is below a truncated div', `<div>${x(300)}</div>`, `${x(260)}|...See more`],
  ['no emoji is halved', `${x(259)}😀 and more`, `${x(259)}...See more`],
  ['of thousands of line breaks, ten stay', `a${'\n'.repeat(5000)}b`, `a${'\n'.repeat(10)}b`],
])('%s', (_, text, expected) => {
  expect(textOf(formatText(text, { seeMore }))).toBe(expected)
})

test.each([
  ['after the last whole word', `${'word '.repeat(51)}unfinished`, `${'word '.repeat(51).trim()}...See more`],
  ['at the character limit if it has no spaces', x(300), `${x(260)}...See more`],
  ['not at all when it fits', 'word '.repeat(52).trim(), 'word '.repeat(52).trim()],
])('with hasWholeWords a text is truncated %s', (_, text, expected) => {
  expect(textOf(formatText(text, { seeMore, hasWholeWords: true }))).toBe(expected)
})

test('the see-more link of a truncated bold text is not bold, and a full text has none', () => {
  const tail = runsOf(formatText(`<b>${x(300)}</b>`, { seeMore })).at(-1)
  expect(tail).toEqual({ text: '...See more', marks: [], press: { kind: 'seeMore' } })
  expect(textOf(formatText(x(300), { seeMore, isFullDetail: true }))).toBe(x(300))
})

const link = (hashtag: string) => ` <a href="${hashtag}" style="text-decoration: none;">${hashtag}</a>`

test.each([
  ['every occurrence', 'Go #team and #team!', ['#team'], `Go ${link('#team')} and ${link('#team')}!`],
  ['not the beginning of a longer one', '#teamwork', ['#team'], '#teamwork'],
  [
    'not the beginning of a longer one in another script',
    '#team #teamđànẵng #teamทีม',
    ['#team'],
    `${link('#team')} #teamđànẵng #teamทีม`,
  ],
  ['after a less-than sign that starts no tag', 'I <3 #team <br/>', ['#team'], `I <3 ${link('#team')} <br/>`],
  ['none if the first occurrence is inside a word', 'a#team #team', ['#team'], 'a#team #team'],
  [
    'none inside existing links',
    '<a href=https://site.vn/#news>https://site.vn/#news</a> #news',
    ['#news'],
    `<a href=https://site.vn/#news>https://site.vn/#news</a> ${link('#news')}`,
  ],
  ['special characters of regular expressions are plain text', '#c++ $&', ['#c++'], `${link('#c++')} $&`],
  ['listed twice or empty', '#a', ['#a', '', '#a'], link('#a')],
])('hashtags: %s', (_, html, hashtags, expected) => {
  expect(linkHashtags(html, hashtags)).toBe(expected)
})

test('a post with a URL, a hashtag and a mention has three pressable parts', () => {
  const text = 'See https://site.vn/#news\n<mention userId=7 domain=lan.tran>Lan Trần</mention> #news'
  expect(
    runsOf(formatText(text, { seeMore, listHashtags: ['#news'] })).flatMap(({ text, press }) =>
      press ? [[text, press]] : [],
    ),
  ).toEqual([
    ['https://site.vn/#news', { kind: 'link', href: 'https://site.vn/#news' }],
    ['Lan Trần', { kind: 'mention', domain: 'lan.tran' }],
    ['#news', { kind: 'link', href: '#news' }],
  ])
})

test.each([
  'reply to <linh.nguyen@zuridor.example> today',
  'use <title> for names, and more',
  'press <button> or <Enter>, see <https://a.vn> <!important> <!-- and go',
  '<b.tran@zuridor.example>, <p2>: 1 < 2',
])('text in angle brackets that is no HTML tag stays as typed: %s', (typed) => {
  for (const isFullDetail of [true, false]) {
    expect(textOf(formatText(typed, { seeMore, isFullDetail }))).toBe(typed)
    // The same for a truncated text.
    expect(textOf(formatText(`${typed} ${x(300)}`, { seeMore, isFullDetail }))).toContain(typed)
  }
})

test('an escaped ampersand in a URL is decoded in the link', () => {
  expect(textToHtml('https://a.vn/?a=1&amp;copy=2', { seeMore })).toContain('href=https://a.vn/?a=1&copy=2')
})

test.each([
  ['<script>alert(1)</script><style>p{}</style>Hi<iframe src="https://evil.vn"></iframe>', 'Hi'],
  ['<svg onload=alert(1)><text>no</text></svg><img src=x onerror="alert(1)">Hi', 'Hi'],
  ['<script>a()</script><script>never closed Hi', '<script>never closed Hi'],
  ['1 < 2 <b title="a>b">bold</b <i>open', '1 < 2 bold</b open'],
  ['<p>One<p>Two<ul><li>a<li>b</ul></div>end', 'One|Two||end'],
])('unsafe and broken markup is drawn as text or not at all: %s', (html, expected) => {
  expect(textOf(layoutHtml(parseHtml(html)))).toBe(expected)
})

test.each(['div', 'blockquote', 'b', 'table'])('the text inside 20,000 nested %s elements is read', (tag) => {
  const html = `${`<${tag}>`.repeat(20_000)}deep${`</${tag}>`.repeat(20_000)}<i>after</i>`
  const [first, ...rest] = parseHtml(html)
  expect(tableHtml(first)).toContain('deep')
  expect(JSON.stringify(layoutHtml([first]))).toContain('deep')
  expect(rest).toEqual([{ tag: 'i', attributes: {}, children: ['after'] }])
})

test('editor HTML becomes headings, lists, pictures and frames', () => {
  const blocks = layoutHtml(
    parseHtml(
      `<h2>Plan &amp; cost</h2><ol start="3"><li><p>First</p></li><li>Second<ul><li>Deep</li></ul></li></ol>
       <figure class="image"><img src="https://a.vn/x.png" width="40" height="20"></figure><img src="/relative.png">
       <figure class="table"><table><tr><td>1</td></tr></table></figure>
       <iframe src="javascript:alert(1)"></iframe><iframe src="https://video.vn/embed/1"></iframe>
       <figure class="media"><oembed url="https://films.vn/2"></oembed></figure>`,
    ),
    { hasFrames: true },
  )
  expect(blocks.map(({ kind }) => kind)).toEqual(['text', 'list', 'image', 'table', 'frame', 'text'])
  expect(blocks[5]).toMatchObject({ runs: [{ press: { kind: 'link', href: 'https://films.vn/2' } }] })
  expect(blocks[0]).toMatchObject({ heading: 'h2', runs: [{ text: 'Plan & cost' }] })
  expect(blocks[1]).toMatchObject({
    items: [{ marker: '3.' }, { marker: '4.', blocks: [{ kind: 'text' }, { items: [{ marker: '◦' }] }] }],
  })
})

test.each([
  ['<ol type="a" start="2"><li>x</li><li>x</li></ol>', ['b.', 'c.']],
  ['<ol style="list-style-type:upper-roman;"><li value="4">x</li><li>x</li></ol>', ['IV.', 'V.']],
  ['<ol type="A" start="26"><li>x</li><li>x</li></ol>', ['Z.', '27.']],
])('list items have the numbers that the list asks for: %s', (html, markers) => {
  expect(layoutHtml(parseHtml(html))).toMatchObject([{ items: markers.map((marker) => ({ marker })) }])
})

test('a check list shows what is done, and white text is dark, because its background is missing', () => {
  const item = (input: string) => `<label class="todo"><input type="checkbox" ${input}><span>a</span></label>`
  expect(textOf(layoutHtml(parseHtml(`${item('checked="checked"')} ${item('disabled')}`)))).toBe('☑ a ☐ a')
  const colored = (color: string) => runsOf(layoutHtml(parseHtml(`<i style="color:${color}">a</i>`)))[0].color
  expect(['white', '#FFF', 'rgb(255, 255, 255)', 'hsl(0, 0%, 100%)', '#f00'].map(colored)).toEqual([
    ...Array(4).fill(undefined),
    '#f00',
  ])
})

test('the address of a link may have spaces and line feeds, as in browsers', () => {
  const [link] = parseHtml('<a href="https://a.vn/My Docs?x\r\n&y">a</a>')
  expect(link).toMatchObject({ attributes: { href: 'https://a.vn/My%20Docs?x&y' } })
})

test('a picture of an emoji stays in its line', () => {
  expect(textOf(layoutHtml(parseHtml('Hi <img src="https://a.vn/e.png" alt="👋🏽"> all')))).toBe(
    'Hi 👋🏽 all',
  )
})

test('line feeds between the tags of lists and tables are no line breaks', () => {
  const html =
    '<p>One</p>\r\n\r\n<table>\r\n\t<tr>\r\n\t\t<td>1</td>\r\n\t\t<td>2</td>\r\n\t</tr>\r\n</table>\r\n\r\n<p>Two\nThree</p>'
  expect(textOf(formatText(html, { seeMore }))).toBe('One|1 2|Two\nThree')
})

test('a table keeps its structure, but no scripts, event handlers or CSS URLs', () => {
  const [table] = parseHtml(
    `<table onclick="x()" style="width:50%;font-family:'A B'"><tr><td colspan="2" style="background:url(//evil.vn)">a &lt;b&gt; c
     <script>x()</script><a href="javascript:x()">no</a><a href="https://a.vn/?q=&quot;">yes</a></td></tr></table>`,
  )
  expect(tableHtml(table).replace(/\s+/g, ' ')).toBe(
    '<table data-style="width:50%"><tr><td colspan="2">a &lt;b&gt; c ' +
      '<a>no</a><a href="https://a.vn/?q=&quot;">yes</a></td></tr></table>',
  )
})

test('videos in a table are links, because its frame shows no players', () => {
  const linkTo = (address: string) =>
    `<a href="${address}" data-style="display:block;overflow-wrap:anywhere">${address}</a>`
  const [table] = parseHtml(
    '<table><tr><td><iframe src="https://www.youtube.com/embed/abc?si=x"></iframe></td>' +
      '<td><oembed url="https://films.vn/2" />Text<iframe src="javascript:x()"></iframe></td></tr></table>',
  )
  expect(tableHtml(table)).toBe(
    `<table><tr><td>${linkTo('https://www.youtube.com/watch?v=abc&amp;si=x')}</td>` +
      `<td>${linkTo('https://films.vn/2')}Text</td></tr></table>`,
  )
})

test('a wrong end tag in a cell does not end the table', () => {
  const [{ children }] = parseHtml(
    '<div><table><tr><td>1</div></td><td>2</td></tr></table>3</div>',
  ) as HtmlElement[]
  expect(tableHtml(children[0])).toBe('<table><tr><td>1</td><td>2</td></tr></table>')
  expect(children[1]).toBe('3')
})
