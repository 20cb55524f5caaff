import { flow, toGenerator } from 'mobx-state-tree'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { whileSignedIn } from '@/foundation/state/session'
import { AiChatbotServices } from '../../services/AiChatbotServices'
import { askAnew } from '../asking'
import type { AssistantStateInstance } from '../assistantState'
import type { ProjectAccessChange, ProjectMember } from '../records'
import { server } from '../server'

/** The members as the server accepts them. The owner always stays and is never sent. */
const guestsOf = (members: ProjectMember[]) =>
  members.filter(({ role }) => role !== ProjectRole.Owner).map(({ domain, role }) => ({ domain, role }))

/** The actions for access to projects. */
export const projectAccessActions = (self: AssistantStateInstance) => {
  return {
    /**
     * Runs changes one after another. The server replaces the whole list of members, so a `change` function
     * receives the server's current list. An older list would restore removed members and remove new ones.
     */
    updateProjectAccess: flow(function* (projectId: string, change: ProjectAccessChange) {
      self.openProjectIfNone(projectId)
      const { projectAccessChanges: changes } = self
      const earlier = changes.get(projectId)
      let end = () => {}
      const ended = new Promise<void>((resolve) => {
        end = resolve
      })
      changes.set(projectId, ended)
      try {
        if (earlier) yield* toGenerator(whileSignedIn(earlier))
        const body =
          typeof change === 'function'
            ? change(guestsOf((yield* server(AiChatbotServices.getProjectMembers(projectId))).members))
            : change
        const access = yield* server(AiChatbotServices.updateProjectAccess(projectId, body))
        if (self.openProjectId !== projectId) return
        self.takeProjectAccess(access)
        askAnew(self.loads.project)
      } finally {
        end()
        if (changes.get(projectId) === ended) changes.delete(projectId)
      }
    }),

    joinProjectByInvite: flow(function* (token: string) {
      return yield* server(AiChatbotServices.joinProjectByInvite(token))
    }),
  }
}
