/*
 * Continues an answer that had paused for the user's decision. Answers to clarifying questions are
 * summed up and, for a trip, lead on to a request to save the plan. Other requests are carried out
 * together, or dropped together if a decision is anything but an approval.
 */
import type { Action, ApprovalRequest, Decision, Step } from '../records'
import { say } from '../texts/phrases'
import { askToSavePlan } from './approvals'
import type { Context } from './context'

interface Question {
  id: string
  question: string
}
/**
 * The id ties these answers to their question.
 */
interface Given {
  id: string
  selected: string[]
  custom?: string
}

/**
 * An option "Train (recommended)" is repeated to the user as "Train".
 */
const plain = (label: string) => label.replace(/\s*\(recommended\)\s*$/i, '')

/** Lists the user's answers in the order of the questions. */
function summary(questions: Question[], answers: Given[], context: Context) {
  const lines = questions.map(({ id, question }) => {
    const given = answers.find((answer) => answer.id === id)
    // Selected options come first, then the user's own words. With "Train (recommended)" selected
    // and " at noon " typed, the line ends in "Train, at noon". Blank input is filtered out, and a
    // question without any answer shows the phrase for nothing.
    const parts = [...(given?.selected ?? []).map(plain), given?.custom?.trim()].filter(Boolean)
    return `- ${question} **${parts.join(', ') || say('nothing', context.lang)}**`
  })
  return `${say('thanks', context.lang)}\n\n${lines.join('\n')}`
}

function afterQuestions({ args }: Action, decision: Decision, context: Context): Step[] {
  const { answers = [], closed } = decision.editedAction?.args ?? {}
  // Closing the questions ends the answer here, even for a trip.
  if (closed) return [{ do: 'say', text: `\n\n${say('later', context.lang)}` }]
  const text = summary(args.questions ?? [], answers, context)
  const told: Step = { do: 'say', text: `\n\n${text}` }
  return args.topic === 'trip' ? [told, ...askToSavePlan(context, text)] : [told]
}

function carryOut({ name, args }: Action, context: Context): Step[] {
  if (name !== 'write_file') return [{ do: 'say', text: `\n\n${say('done', context.lang)}` }]
  const path = String(args.file_path)
  // The last part of the path serves as title: "plans/trip.md" gives "trip.md".
  const title = path.split('/').pop() ?? path
  return [
    { do: 'file', path, title, content: String(args.content ?? '') },
    { do: 'say', text: `\n\n${say('saved', context.lang)}` },
  ]
}

/** Continues an answer after the user has decided on its approval request. */
export function answerToDecisions(
  { actionRequests }: ApprovalRequest,
  decisions: Decision[],
  context: Context,
): Step[] {
  const [first] = actionRequests
  const [decision] = decisions
  // This comes before the approval check because answers arrive as an edited action, whose
  // decision need not be of the type "approve".
  if (first?.name === 'request_clarification' && decision) return afterQuestions(first, decision, context)
  if (decisions.some(({ type }) => type !== 'approve')) {
    return [{ do: 'say', text: `\n\n${say('dropped', context.lang)}` }]
  }
  return actionRequests.flatMap((action) => carryOut(action, context))
}
