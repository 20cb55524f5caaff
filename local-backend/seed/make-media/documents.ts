import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { pdfOf } from '../../pdf'

const XML = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>'
const PACKAGE = 'http://schemas.openxmlformats.org/package/2006'
const OFFICE = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships'

/** Writes a minimal office document from its content types, relationships and parts. */
function zipOffice(
  target: string,
  main: string,
  type: string,
  parts: Record<string, string>,
  relations = '',
) {
  const folder = mkdtempSync(join(tmpdir(), 'office-'))
  const files = {
    '[Content_Types].xml': `${XML}<Types xmlns="${PACKAGE}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Default Extension="xml" ContentType="application/xml"/>${Object.entries(
      { [main]: type, ...(relations ? { 'xl/worksheets/sheet1.xml': 'spreadsheetml.worksheet' } : {}) },
    )
      .map(
        ([name, kind]) =>
          `<Override PartName="/${name}" ContentType="application/vnd.openxmlformats-officedocument.${kind}+xml"/>`,
      )
      .join('')}</Types>`,
    '_rels/.rels': `${XML}<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="r1" Type="${OFFICE}/officeDocument" Target="${main}"/></Relationships>`,
    ...parts,
  }
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true })
    writeFileSync(join(folder, name), content)
  }
  rmSync(target, { force: true })
  execFileSync('python3', [
    '-c',
    'import shutil,sys,os; os.replace(shutil.make_archive(sys.argv[1],"zip",sys.argv[2]),sys.argv[1])',
    target,
    folder,
  ])
}

const PLAN = [
  'Team day: plan',
  '08:30 Meet at the main entrance. Coffee is there, so are the name tags.',
  '09:15 Bus to the coast. The quiet people sit in front, the singers in the back.',
  '11:00 Workshop outdoors: what do we stop doing next year?',
  '13:00 Lunch for everybody, with and without meat.',
  '14:30 Free time: kayak, volleyball or a good book.',
  '18:00 Campfire. Bring a song from home.',
]

function plan(target: string) {
  const body = PLAN.map(
    (line, i) =>
      `<w:p><w:r><w:rPr>${i ? '' : '<w:b/><w:sz w:val="40"/>'}</w:rPr><w:t>${line}</w:t></w:r></w:p>`,
  )
  zipOffice(target, 'word/document.xml', 'wordprocessingml.document.main', {
    'word/document.xml': `${XML}<w:document xmlns:w="http://schemas.openxmlformats.org/wordprocessingml/2006/main"><w:body>${body.join('')}</w:body></w:document>`,
  })
}

function numbers(target: string) {
  const rows = [
    ['City', 'Orders', 'On time, %'],
    ['Ho Chi Minh City', 18420, 96],
    ['Jakarta', 15310, 94],
    ['Bangkok', 14105, 95],
    ['Taipei', 9870, 98],
    ['Shanghai', 21230, 93],
  ]
  const cell = (value: string | number) =>
    typeof value === 'number' ? `<c><v>${value}</v></c>` : `<c t="inlineStr"><is><t>${value}</t></is></c>`
  const main = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main'
  zipOffice(
    target,
    'xl/workbook.xml',
    'spreadsheetml.sheet.main',
    {
      'xl/workbook.xml': `${XML}<workbook xmlns="${main}" xmlns:r="${OFFICE}"><sheets><sheet name="Quarter" sheetId="1" r:id="r1"/></sheets></workbook>`,
      'xl/_rels/workbook.xml.rels': `${XML}<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="r1" Type="${OFFICE}/worksheet" Target="worksheets/sheet1.xml"/></Relationships>`,
      'xl/worksheets/sheet1.xml': `${XML}<worksheet xmlns="${main}"><sheetData>${rows.map((row) => `<row>${row.map(cell).join('')}</row>`).join('')}</sheetData></worksheet>`,
    },
    'sheet',
  )
}

const GUIDE = [
  [
    'Travelling for work',
    [
      'Book early, travel light and keep every receipt.',
      'Trains before planes for anything under four hours.',
      'Your manager sees the request the same day.',
      'Questions? The Workplace team answers until six.',
    ],
  ],
  [
    'On the road',
    [
      'Save the number of the nearest office.',
      'Drink more water than you think you need.',
      'Take one afternoon to see the city. We mean it.',
    ],
  ],
] as const

/** Writes a PDF with two plain pages. */
function guide(target: string) {
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${GUIDE.map((_, i) => `${4 + i * 2} 0 R`).join(' ')}]/Count ${GUIDE.length}>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]
  for (const [i, [title, lines]] of GUIDE.entries()) {
    const text = `0.98 0.33 0.11 rg 0 780 595 62 re f 1 1 1 rg BT /F 24 Tf 48 802 Td (${title}) Tj ET 0.2 0.2 0.2 rg BT /F 14 Tf 48 730 Td 26 TL ${lines.map((line) => `(${line}) Tj T*`).join(' ')} ET`
    objects.push(
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F 3 0 R>>>>/Contents ${5 + i * 2} 0 R>>`,
      `<</Length ${text.length}>>stream\n${text}\nendstream`,
    )
  }
  writeFileSync(target, pdfOf(objects))
}

const NOTES = `What is new in this release

- Search forgives typing mistakes.
- Pictures load in half the time.
- Posts can be planned for tomorrow.
- The calendar knows the holidays of all nine offices.

Thank you to everybody who tried it first.
`

export function writeDocuments(folder: string) {
  guide(join(folder, 'travel-guide.pdf'))
  plan(join(folder, 'team-day-plan.docx'))
  numbers(join(folder, 'quarter-numbers.xlsx'))
  writeFileSync(join(folder, 'release-notes.txt'), NOTES)
}
