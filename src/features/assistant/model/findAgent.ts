import type { AssistantStateInstance } from './assistantState'

/**
 * Returns the agent's id for a new chat. Without a selected agent it requests the default ones again, because
 * the first request may have failed. Rejects if this request fails, too.
 */
export async function findAgent(self: AssistantStateInstance) {
  const { defaultAgents } = self.loads
  if (!self.selectedAgent) await defaultAgents.refresh()
  if (!self.selectedAgent && defaultAgents.isFailed) throw defaultAgents.error
  return self.selectedAgent?.id ?? ''
}
