import type {
  ApprovalAction,
  ApprovalDecision,
  ClarificationAnswer,
  ClarificationQuestion,
} from '../model/approval'

export type ApprovalLayout = 'form' | 'table'

/** The labels of the selected options, by question id. */
export type Picks = Record<string, string[]>
/** The typed answers, by question id. Dates have the format 2026-01-31. */
export type Texts = Record<string, string>

export const hasOptions = ({ options }: ClarificationQuestion) => Boolean(options?.length)

export const isAnswered = (_: ClarificationQuestion, selected: string[], custom: string) =>
  selected.length > 0 || custom.trim() !== ''

const RECOMMENDED = /\s*\(recommended\)\s*$/i

/**
 * Splits a label into its displayed text and the "(recommended)" mark. Answers always use the whole label.
 */
export function splitRecommended(label: string) {
  const recommended = RECOMMENDED.test(label)
  return { text: recommended ? label.replace(RECOMMENDED, '').trim() : label, recommended }
}

export function buildAnswer(
  question: ClarificationQuestion,
  selected: string[],
  custom: string,
): ClarificationAnswer {
  const { id } = question
  if (!hasOptions(question)) return { id, selected: [], custom }
  return custom.trim() ? { id, selected, custom } : { id, selected }
}

export const takesText = (question: ClarificationQuestion) =>
  !hasOptions(question) || question.allowCustom !== false

export const buildAnswers = (questions: ClarificationQuestion[], picks: Picks, texts: Texts) =>
  questions.map((question) =>
    buildAnswer(question, picks[question.id] ?? [], (takesText(question) && texts[question.id]) || ''),
  )

export const buildUniformDecisions = (
  actions: ApprovalAction[],
  type: 'approve' | 'reject',
): ApprovalDecision[] => actions.map(() => ({ type }))

type QuestionItem = { type: 'question'; key: string; question: ClarificationQuestion }
type SectionItem = { type: 'section'; key: string; title: string; count: number }
export type ApprovalListItem = QuestionItem | SectionItem

const itemOf = (question: ClarificationQuestion): QuestionItem => ({
  type: 'question',
  key: `q:${question.id}`,
  question,
})

/** A table lists the questions with options first, by section, and free-text questions last. */
export function buildListItems(
  questions: ClarificationQuestion[],
  layout: ApprovalLayout,
): ApprovalListItem[] {
  if (layout === 'form') return questions.map(itemOf)
  const choices = questions.filter(hasOptions)
  const items: ApprovalListItem[] = []
  choices.forEach((question, index) => {
    const title = question.section
    // The first section has no title, because it follows the sheet's header directly.
    if (index > 0 && title && title !== choices[index - 1].section) {
      const rest = choices.slice(index)
      const end = rest.findIndex(({ section }) => section !== title)
      items.push({
        type: 'section',
        key: `s:${index}:${title}`,
        title,
        count: end < 0 ? rest.length : end,
      })
    }
    items.push(itemOf(question))
  })
  return [...items, ...questions.filter((question) => !hasOptions(question)).map(itemOf)]
}
