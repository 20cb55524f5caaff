import { flow, toGenerator } from 'mobx-state-tree'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { askAnew } from '../asking'
import type { AssistantStateInstance } from '../assistantState'
import type { ProjectAccessChange, ProjectMember } from '../records'
import { serverOf, whileSignedIn } from '../serverOf'

/** As the server takes them back. The owner always stays, and is never sent. */
const guestsOf = (members: ProjectMember[]) =>
  members.filter(({ role }) => role !== ProjectRole.Owner).map(({ domain, role }) => ({ domain, role }))

/** Who may open a project. */
export const projectAccessActions = (self: AssistantStateInstance) => {
  const server = serverOf(self)
  return {
    /**
     * One change after the other. What is made from the members begins with those that the server has by then: it takes
     * whole lists, and one from before would bring back who was removed and throw out who has joined since.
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
        if (earlier) yield* toGenerator(whileSignedIn(self, earlier))
        const body =
          typeof change === 'function'
            ? change(guestsOf((yield* server('getProjectMembers', projectId)).members))
            : change
        const access = yield* server('updateProjectAccess', projectId, body)
        if (self.openProjectId !== projectId) return
        self.takeProjectAccess(access)
        askAnew(self.loads.project)
      } finally {
        end()
        if (changes.get(projectId) === ended) changes.delete(projectId)
      }
    }),

    joinProjectByInvite: flow(function* (token: string) {
      return yield* server('joinProjectByInvite', token)
    }),
  }
}
