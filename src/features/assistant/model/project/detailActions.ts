import { whileSignedIn } from '@/foundation/state/session'
import { AiChatbotServices } from '../../services/AiChatbotServices'
import type { AssistantStateInstance } from '../assistantState'

/** The actions that load a project with its members and files, and its conversations. */
export const projectDetailActions = (self: AssistantStateInstance) => ({
  /** Opens the project, and stores its data only if all three requests succeed. */
  async loadProjectDetail(projectId: string) {
    self.openProject(projectId)
    const find = async () => ({
      project: await whileSignedIn(AiChatbotServices.getProjectDetail(projectId)),
      access: await whileSignedIn(AiChatbotServices.getProjectMembers(projectId)),
      files: await AiChatbotServices.getProjectDocuments(projectId),
    })
    await self.ask(self.loads.project, find, ({ project, access, files }) => {
      self.projectDetail = project
      self.takeProjectAccess(access)
      self.takeProjectDocuments(files)
    })
  },

  async loadProjectConversations(projectId: string, page = 1) {
    self.openProject(projectId)
    await self.askPage('projectConversations', page, () =>
      AiChatbotServices.getProjectConversations(projectId, page),
    )
  },
})
