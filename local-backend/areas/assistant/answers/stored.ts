import type { ApprovalRequest, Group, Step } from '../records'

const toolCall = (step: Extract<Step, { do: 'tool' }>, index: number) => {
  const { tool, args, summary, status = 'success', preview } = step
  return { id: `call-${index}`, tool, args, status, summary, preview }
}

/** The history keeps what an action does, but not the details that the stream shows with it. */
const storedRequest = (request: ApprovalRequest): ApprovalRequest => ({
  ...request,
  actionRequests: request.actionRequests.map(({ details: _, ...action }) => action),
})

/** An answer as the history stores it: groups of steps that end in a text or an approval request. */
function groupsOf(steps: Step[]): Group[] {
  const groups: Group[] = [{ steps: [] }]
  const last = () => groups.at(-1) as Group
  steps.forEach((step, index) => {
    if (last().final && step.do !== 'label') groups.push({ steps: [] })
    const { steps: worked } = last()
    if (step.do === 'think') {
      worked.push({ type: 'reasoning', text: step.text, summary: step.summary, blockIndex: index })
    } else if (step.do === 'tool') worked.push({ type: 'tool_call', toolCall: toolCall(step, index) })
    else if (step.do === 'file') {
      worked.push({ type: 'artifact_file', path: step.path, title: step.title, version: 1 })
    } else if (step.do === 'say') last().final = { type: 'text', text: step.text }
    else if (step.do === 'ask') {
      last().final = { type: 'approval_request', request: storedRequest(step.request), decisions: [] }
    }
  })
  return groups
}

/** The older format, which is the only one that can contain an artifact. */
const blocksOf = (steps: Step[]) =>
  steps.flatMap((step, index): object[] => {
    switch (step.do) {
      case 'think':
        return [{ type: 'reasoning', text: step.text, summary: step.summary }]
      case 'tool':
        return [{ type: 'tool_call', toolCall: toolCall(step, index) }]
      case 'say':
        return [{ type: 'text', text: step.text }]
      case 'artifact':
        return [{ type: 'artifact', artifact: { ...step.artifact, done: true } }]
      case 'file':
        return [{ type: 'artifact_file', path: step.path, title: step.title, version: 1 }]
      default:
        return []
    }
  })

export function storedForm(steps: Step[], isOld = steps.some((step) => step.do === 'artifact')) {
  return {
    message: steps.map((step) => (step.do === 'say' ? step.text : '')).join(''),
    metadata: isOld ? { blocks: blocksOf(steps) } : { groups: groupsOf(steps) },
  }
}
