import type { ApprovalRequest } from '../model/approval'
import type { ArtifactFileRef, StreamedArtifact, ToolCallRecord } from '../model/segments'

/** Callbacks for the events of a streamed answer. Events without a callback are ignored. */
export interface StreamCallbacks {
  onChunk(text: string): void
  /** The answer is complete and stored under this id. The stream may still continue. */
  onDone(messageId: string): void
  onUserMessage?(id: string): void
  onConversation?(id: string, name?: string): void
  onToolStatus?(tool: string, label: string): void
  onReasoning?(text: string, block: number): void
  onThinkingSummary?(block: number, summary: string): void
  onDesignNote?(note: string, block: number): void
  onArtifact?(artifact: StreamedArtifact): void
  onArtifactFile?(file: ArtifactFileRef): void
  onToolCall?(id: string, tool: string, args: Record<string, unknown>): void
  onToolCallResult?(id: string, status: string, summary?: string, preview?: ToolCallRecord['preview']): void
  onApprovalRequest?(request: ApprovalRequest): void
}

type Event = Record<string, any>

const byType: Record<string, (callbacks: StreamCallbacks, event: Event) => void> = {
  user_message: (to, { id }) => to.onUserMessage?.(id),
  conversation: (to, { id, name }) => to.onConversation?.(id, name),
  tool_status: (to, { tool, label }) => to.onToolStatus?.(tool, label),
  reasoning: (to, { reasoning, block }) => to.onReasoning?.(reasoning, block),
  thinking_summary: (to, { block, summary }) => to.onThinkingSummary?.(block, summary),
  design_note: (to, { note, block }) => to.onDesignNote?.(note, block),
  artifact: (to, { artifact }) => to.onArtifact?.(artifact),
  file_ready: (to, { path, title, version }) => to.onArtifactFile?.({ path, title, version }),
  tool_call: (to, { id, tool, args }) => to.onToolCall?.(id, tool, args ?? {}),
  tool_call_result: (to, { id, status, summary, preview }) =>
    to.onToolCallResult?.(id, status, summary, preview),
  approval_request: (to, event) => to.onApprovalRequest?.(event as ApprovalRequest),
}

function dispatch(callbacks: StreamCallbacks, event: Event) {
  if ('response' in event) callbacks.onChunk(event.response)
  else if (Object.hasOwn(byType, event.type)) byType[event.type]?.(callbacks, event)
  else if (event.messageId) callbacks.onDone(event.messageId)
}

const PREFIX = 'data: '
/** Matches the gap between two events on one line. */
const GLUED = /\}\s+(?=data:\s*\{)/g

/**
 * Returns a function that takes the response text in parts of any size, and calls back for each complete
 * event line.
 */
export function createEventReader(callbacks: StreamCallbacks) {
  let unfinished = ''

  const read = (line: string) => {
    const payload = line.startsWith(PREFIX) ? line.slice(PREFIX.length).trim() : ''
    if (!payload || payload === '[START]' || payload === '[DONE]') return
    const event = JSON.parse(payload)
    if (event && typeof event === 'object') dispatch(callbacks, event)
  }
  return (part: string) => {
    if (!part) return
    const lines = (unfinished + part).replace(GLUED, '}\n').split('\n')
    unfinished = lines.pop() ?? ''
    for (const line of lines) {
      try {
        read(line)
      } catch {
        // One unreadable event must not end the answer.
      }
    }
  }
}
