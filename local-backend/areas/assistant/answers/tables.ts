/*
 * Answers with a table of invented figures. Usually it is an HTML table of offices with merged
 * cells. If the question asks for a big one, it is a wide Markdown table of numbers instead. Both
 * draw their values from the context's random source.
 */
import { OFFICES, type Office } from '../../../seed/people-table'
import type { Step } from '../records'
import { say } from '../texts/phrases'
import type { Context } from './context'

/**
 * The keys are also the names of the phrases for each status.
 */
const COLOURS = { open: '#E1F5EE', full: '#FAEEDA', building: '#FCEBEB' }

/** An HTML table of the offices by region, with merged cells and coloured labels. */
function officeTable({ lang, random }: Context) {
  const regions: [string, Office[]][] = [
    ['asia', ['hcm', 'hn', 'sg', 'sha', 'szx', 'bkk', 'tpe', 'jkt']],
    ['europe', ['lon']],
  ]
  const head = ['region', 'office', 'seats', 'status'].map((name) => `<th>${say(name, lang)}</th>`).join('')
  const rows = regions.flatMap(([region, offices]) =>
    offices.map((office, index) => {
      // "open" is listed twice to give it double weight.
      const status = random.pick(['open', 'open', 'full', 'building'] as const)
      // Only the first row of a region has the region's cell. It spans the rows below, eight in
      // all for Asia, so a cell in those rows would push their columns to the right.
      const first = index ? '' : `<td rowspan="${offices.length}"><b>${say(region, lang)}</b></td>`
      // The office names have the form "house, city", and the city is shown first.
      const [house, city] = OFFICES[office].name.split(', ')
      return `<tr>${first}<td>${city}<br/><em>${house}</em></td><td>${random.int(4, 60) * 10}</td><td><span style="background-color: ${COLOURS[status]}">${say(status, lang)}</span></td></tr>`
    }),
  )
  return `<table>\n<tr>${head}</tr>\n${rows.join('\n')}\n<tr><td colspan="4">${Object.keys(OFFICES).length} × ${say('office', lang)}</td></tr>\n</table>`
}

/** A large Markdown table with 12 columns. */
function numberTable({ lang, random }: Context, rows: number) {
  // Eleven months and the column of office names make twelve columns.
  const months = Array.from({ length: 11 }, (_, month) => `${say('month', lang)} ${month + 1}`)
  const line = (cells: (string | number)[]) => `| ${cells.join(' | ')} |`
  const body = Array.from({ length: rows }, (_, index) =>
    line([`${say('office', lang)} ${index + 1}`, ...months.map(() => random.int(100, 99_999))]),
  )
  return [line([say('office', lang), ...months]), line(['---', ...months.map(() => '---:')]), ...body].join(
    '\n',
  )
}

export function answerWithTable(question: string, context: Context): Step[] {
  const { lang } = context
  // The \b marks apply to the English words only, so that "big" is not found within a longer word.
  // The other languages are matched anywhere.
  const isWide = /\b(wide|big|200)\b|toàn bộ|大表格|ตารางใหญ่|besar/i.test(question)
  // Only the number 200 gives 200 rows. "wide" or "big" alone gives 24.
  const table = isWide ? numberTable(context, /200/.test(question) ? 200 : 24) : officeTable(context)
  return [
    { do: 'label', text: say('compare', lang) },
    { do: 'say', text: `${say('example', lang)}\n\n${table}\n\n` },
  ]
}
