import { splitMarkdownBlocks } from './splitMarkdownBlocks'

test.each<[string, string[]]>([
  ['paragraphs', ['One\nstill one\n', 'Two']],
  ['headings, also without a blank line', ['Text', '## Heading', 'Text']],
  [
    'each list item with its further lines and nested items',
    ['- One\n  more\n  - inner', '- Two\n', '- Three'],
  ],
  ['a list that follows a paragraph', ['Text', '- One', '- Two']],
  ['a numbered list that starts at one', ['Text', '1. One', '2. Two']],
  ['a list whose items all have the number one', ['Text', '1. One\n1. Two', '- Three']],
  ['a table behind a list item, and a rule', ['- One', '| a |\n| - |\n', 'Text', '---']],
  ['a year at the start of a line is no list', ['In the year\n1999. That was it']],
  ['fenced code with blank lines', ['Text\n', '```ts\na\n\nb\n# no heading\n```', '# Heading']],
  ['code inside a sample of Markdown', ['````md\n```js\na\n\nb\n```\n````\n', 'Text']],
  ['code in one line', ['```a```\n', 'Text']],
  ['a table and the line right behind it', ['| a |\n| - |\n| # |\nText\n', 'Text']],
  ['an HTML table with a blank line', ['Text\n', '<table>\n\n<tr><td>1</td></tr>\n</table>\n', 'Text']],
  ['an HTML table that has not closed yet', ['<table\nborder="1">\n\n<tr>\n\n# 1']],
  ['a table tag in code', ['The tag `<table>`\n', 'Text']],
  ['blank lines at the start', ['\n\nText']],
])('%s', (_, blocks) => expect(splitMarkdownBlocks(blocks.join('\n'))).toEqual(blocks))
