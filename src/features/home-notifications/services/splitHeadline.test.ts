import { splitHeadline } from './splitHeadline'

test.each([
  ['<b>Opening</b><br/>Details follow', 'Opening', 'Details follow'],
  [' <B class="x">Q&amp;A <i>today</i></B> <br> <br/>More', 'Q&A  today', 'More'],
  ['*B*Big*BR*news*/B**BR*More', 'Big news', 'More'],
  ['<b>Two\nlines</b> stay', '', '<b>Two\nlines</b> stay'],
  ['First <b>this</b>', '', 'First <b>this</b>'],
])('the headline of %j is %j', (text, subject, body) => {
  expect(splitHeadline(text)).toEqual({ subject, body })
})
