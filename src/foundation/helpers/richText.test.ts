import {
  appendSeeMoreHtml,
  decodeHTML,
  decodeHtmlToMessage,
  formatLinkWithoutTagHtml,
  formatMentionTextToHTML,
  removeHtmlXssAttacker,
  transformToHashTagList,
} from './richText'

const link = (address: string, label = address) =>
  `<a href=${address} style="text-decoration: none;">${label}</a>`

test.each([
  ['', ''],
  [undefined, undefined],
  ['before &lt;body&gt;<p>Hi</p>&lt;/body&gt; after', 'Hi'],
  ['before\n&lt;body&gt;Hi&lt;/body&gt; after', 'before\nHi after'],
  ['*B*a*/B* *U*b*/U* *I*c*/I*', '<b>a</b> <u>b</u> <u>c</u>'],
  ['a*BR*b<*/BR*>*BR**/BR*c**/BR*', 'a<br>b</br><br/>c<br/>'],
  ['go https://a.vn/x.', `go ${link('https://a.vn/x')}.`],
  ['see *URL*docs[here](https://a.vn) */URL*', `see docs ${link('https://a.vn', 'here')}`],
  ['*URL*[https://a.vn/x](https://a.vn/x)*/URL*', link('https://a.vn/x')],
  ['&lt;p&gt;to https://a.vn/x&lt;/p&gt;', `to ${link('https://a.vn/x')}`],
  ['<p>to https://a.vn/x.&nbsp;</p>', `to ${link('https://a.vn/x')}.\u00a0`],
  [
    '&lt;a href=&quot;https://a.vn&quot;&gt;https://a.vn&lt;/a&gt;',
    '<a href="https://a.vn">https://a.vn</a>',
  ],
  ['&lt;div style=&quot;background:url(https://a.vn/b)&quot;&gt;a&lt;/div&gt;', '<div>a</div>'],
  ['<a href="https://a.vn?x=1&section=2">a</a>', '<a href="https://a.vn?x=1&section=2">a</a>'],
  ['<div class="x"><span\tid="y">&eacute;&#233;&#xe9;</span></div>', '<div>ééé</div>'],
  ['<img src="a"> kept <br/><img src="b"/>', '<img src="a"> kept <br/>'],
  ['<p>One</p>\n<p class="x"><span>&nbsp;</span></p><p>Two</p><ul></ul>', 'One<br/><br/>Two<ul></ul>'],
  ['<p>One</p><p><img src="a"></p><p>Two</p>', 'One<img src="a">Two'],
  ['<ul></ul><p>&nbsp;</p><p>One<br></p><p>Two</p><p>&nbsp;</p>', '<ul></ul>One<br/><br/>Two '],
  [
    '<a title="To https://a.vn/x ok" href="https://a.vn/x">x</a>',
    '<a title="To https://a.vn/x ok" href="https://a.vn/x">x</a>',
  ],
  [
    '<td style="font-family:&quot;Times New Roman&quot;">&quot;a&quot;</td>',
    '<td style="font-family:Times New Roman">"a"</td>',
  ],
  ['Join:<br/>https://a.vn/x', `Join:<br/> ${link('https://a.vn/x')}`],
  [
    '(https://a.vn/x) "https://a.vn/y" &quot;https://a.vn/z&quot;',
    `(${link('https://a.vn/x')}) "${link('https://a.vn/y')}" "${link('https://a.vn/z')}"`,
  ],
])('decodeHTML of %j', (text, expected) => {
  expect(decodeHTML(text)).toBe(expected)
})

test.each([
  ['<p class="x">One</p><p>Two</p>', 'One \nTwo \n'],
  ['a<br><br />b\n\nc  <b>d</b>', 'a\nb\nc d'],
  ['I <3 this <b>team</b>', 'I <3 this team'],
  ['<h2>One</h2><ul><li>Two<ul><li>Three</li></ul></li><li>Fo<b>ur</b></li></ul>', 'One\nTwo\nThree\nFour'],
  ['<table><tr><td>1</td><td>2</td></tr><tr><td>3</td></tr></table>', '1 2\n3'],
  ['<!--[if mso]><xml>x</xml><![endif]--><style>p{margin:0}</style>Hi', 'Hi'],
  [null, ''],
])('decodeHtmlToMessage of %j is %j', (html, expected) => {
  expect(decodeHtmlToMessage(html)).toBe(expected)
})

test('decodeHTML returns a long run of unfinished links unchanged and without delay', () => {
  const text = '*URL*['.repeat(3000)
  expect(decodeHTML(text)).toBe(text)
})

const anchors = Array.from({ length: 12 }, (_, i) => `<a href="${i}">${i}</a>`).join('\n')

test.each([
  [undefined, ''],
  ['https://a.vn/x<br/>next', '<a href="https://a.vn/x">https://a.vn/x</a><br/>next'],
  ['https://a.vn/"onclick="x', '<a href="https://a.vn/">https://a.vn/</a>"onclick="x'],
  ['见https://a.vn/x，谢谢', '见<a href="https://a.vn/x">https://a.vn/x</a>，谢谢'],
  ['See https://a.vn/x_(y).', 'See <a href="https://a.vn/x_(y)">https://a.vn/x_(y)</a>.'],
  ['(see https://a.vn/x).', '(see <a href="https://a.vn/x">https://a.vn/x</a>).'],
  ['&quot;https://a.vn/x&quot;', '&quot;<a href="https://a.vn/x">https://a.vn/x</a>&quot;'],
  ['<b>https://a.vn</b>', '<b>https://a.vn</b>'],
  ['<img src="https://a.vn/b.png">', '<img src="https://a.vn/b.png">'],
  [anchors, anchors],
])('formatLinkWithoutTagHtml of %j', (text, expected) => {
  expect(formatLinkWithoutTagHtml(text)).toBe(expected)
})

test('formatMentionTextToHTML replaces only tokens of known users and escapes their names', () => {
  const people = { 123: { domain: 'an', displayName: 'An <b> & Co' } }
  expect(formatMentionTextToHTML('{{12}} {{123}} {{1233}} {{constructor}}', people)).toBe(
    '{{12}} <mention userId=123 domain=an>An &lt;b&gt; &amp; Co</mention> {{1233}} {{constructor}}',
  )
  const nameless = JSON.parse('{"7":{"domain":"bo","displayName":null}}')
  expect(formatMentionTextToHTML('{{7}}', nameless)).toBe('<mention userId=7 domain=bo>bo</mention>')
})

test.each([
  ['<p>one <b>two</b></p>', 7, '<p>one <b>two</b></p>'],
  ['<p>one <b>two</b></p>', 6, '<p>one <b>tw</b></p>…'],
  ['one<br/>two', 3, 'one…'],
  ['one<br/>\ntwo', 4, 'one…'],
  ['<i>one<br/></i>two', 3, '<i>one</i>…'],
  ['I <3 this <b>team</b>', 13, 'I <3 this <b>tea</b>…'],
  ['2 < 3, <6', 9, '2 < 3, <6'],
  ['hi 👋 you', 4, 'hi …'],
])('appendSeeMoreHtml of %j at %i is %j', (html, limit, expected) => {
  expect(appendSeeMoreHtml(html, '…', limit)).toBe(expected)
})

test('removeHtmlXssAttacker removes originalsrc, and transformToHashTagList lists the hashtags', () => {
  expect(removeHtmlXssAttacker('<a originalsrc="x" href="y">')).toBe('<a  href="y">')
  expect(transformToHashTagList('#a, # #quản_lý')).toEqual(['#a', '#quản_lý'])
  expect(transformToHashTagList('https://docs.vn/d/1#gid=0 #a')).toEqual(['#a'])
  expect(transformToHashTagList(undefined)).toEqual([])
})
