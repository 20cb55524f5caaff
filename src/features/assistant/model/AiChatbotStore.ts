import { type Instance, types } from 'mobx-state-tree'
import { agentActions } from './agentActions'
import { AssistantState } from './assistantState'
import { attachmentActions } from './attachmentActions'
import { chatActions } from './chatActions'
import { conversationActions } from './conversationActions'
import { decisionActions } from './decisionActions'
import { projectAccessActions } from './project/accessActions'
import { projectDetailActions } from './project/detailActions'
import { projectFileActions } from './project/fileActions'
import { projectMemoryActions } from './project/memoryActions'
import { projectActions } from './projectActions'

/** The store of the assistant, its artifacts and its projects. It is not persisted on the device. */
export const AiChatbotStoreModel = AssistantState.actions(chatActions)
  .actions(agentActions)
  .actions(attachmentActions)
  .actions(conversationActions)
  .actions(decisionActions)
  .actions(projectActions)
  .actions(projectDetailActions)
  .actions(projectAccessActions)
  .actions(projectFileActions)
  .actions(projectMemoryActions)

export type AiChatbotStore = Instance<typeof AiChatbotStoreModel>

export const createAiChatbotStore = () => types.optional(AiChatbotStoreModel, {})
