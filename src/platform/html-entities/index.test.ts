/** @jest-environment jsdom */
import { htmlEntities as browser } from './index'
import { htmlEntities as phone } from './index.native'

const texts = [
  'Fish &amp; chips &lt;b&gt;now&lt;/b&gt; &quot;5&nbsp;&euro;&quot;',
  'a < b && c > d, "quoted" </textarea><b>x',
  '&copy 2024 &copyright; &notit; &nosuch; &; & &amp',
  'https://a.example/?x=1&copy=2&amp;y=3&lt',
  '&#39;&#x1F600;&#128;&#xZZ;&#0; &NotEqualTilde; &AMP;&Amp;',
  ' spaces\nand lines stay ',
]

test.each(texts)('the browser decodes like the phones: %s', (text) => {
  for (const decode of ['decodeText', 'decodeAttribute', 'decodeStrictly'] as const) {
    expect([decode, browser[decode](text)]).toEqual([decode, phone[decode](text)])
  }
})
