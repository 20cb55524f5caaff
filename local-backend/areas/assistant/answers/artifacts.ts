/*
 * Turns a request for an app, chart or other artifact into the steps of an answer. The question is
 * matched by shared words against the titles of the ready-made designs, and the chosen one is
 * shown as a label, a thought, a preview call, the artifact and a closing sentence. An app goes
 * out as a file, and the other kinds as an artifact step.
 */
import { gallery, type Kind } from '../../artifacts/gallery'
import { expenseChart } from '../../artifacts/gallery/charts'
import { pictureOf } from '../../artifacts/pictureOf'
import type { Step } from '../records'
import { say } from '../texts/phrases'
import type { Context } from './context'

const EXPENSES = /expens|spending|chi phí|chi tiêu|报销|費用|费用|報帳|支出|ค่าใช้จ่าย|biaya|pengeluaran/i
/**
 * Shorter words such as "me" or "pie" don't count: "Show me a pie chart" gives "show" and "chart".
 */
const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{M}]{4,}/gu) ?? []

/**
 * Draws the person's own expenses if asked for a chart of them. Otherwise builds the example whose title fits the
 * question best, or else the first one of its kind.
 */
export function answerWithArtifact(kind: Kind, question: string, context: Context): Step[] {
  const { lang, random, media, expenses } = context
  const isOwn = kind === 'chart' && expenses.length > 0 && EXPENSES.test(question)
  const asked = new Set(wordsOf(question))
  // The own chart is wrapped in a list of one, so the scoring below works for both sources.
  const offers = (isOwn ? [expenseChart(expenses, lang)] : gallery[kind]).map((design) => {
    const made = design.make(lang, media('scripts'))
    return { ...made, name: design.name, fit: wordsOf(made.title).filter((word) => asked.has(word)).length }
  })
  // The strict comparison keeps the earlier design on a tie. Without a start value, reduce needs
  // at least one offer.
  const best = offers.reduce((one, other) => (other.fit > one.fit ? other : one))
  const { title, name, artifactType, variant, content } = best
  const label = say('building2', lang)
  const picture = pictureOf(name, lang, media)
  const made: Step =
    kind === 'app'
      ? { do: 'file', title, path: `apps/${name}.jsx`, content }
      : {
          do: 'artifact',
          title,
          artifact: { identifier: `${name}-${random.int(1000, 9999)}`, artifactType, variant, content },
        }
  return [
    { do: 'label', text: label },
    { do: 'think', text: `**${label}**\n\n${title}`, summary: label },
    {
      do: 'tool',
      tool: 'preview',
      args: { binary: 'preview', args: [name, '--width', 375] },
      summary: title,
      preview: picture ? { type: 'image', url: picture } : undefined,
    },
    made,
    { do: 'say', text: say(isOwn ? 'ownExpenses' : 'example', lang) },
  ]
}
