import type { AssistantStateInstance } from './assistantState'

/**
 * Who answers a new chat that has nobody yet: one lost request at its opening must not leave it alone for good. Fails
 * when that cannot be found out.
 */
export async function findAgent(self: AssistantStateInstance) {
  const { defaultAgents } = self.loads
  if (!self.selectedAgent) await defaultAgents.refresh()
  if (!self.selectedAgent && defaultAgents.isFailed) throw defaultAgents.error
  return self.selectedAgent?.id ?? ''
}
