import { flow, toGenerator } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
import { isRefused } from '@/foundation/http/isRefused'
import { whileSignedIn } from '@/foundation/state/session'
import { showSnackBar } from '@/overlays/hosts/calls'
import { device } from '@/platform/device'
import { AiChatbotServices } from '../services/AiChatbotServices'
import type { AssistantStateInstance } from './assistantState'
import { findAgent } from './findAgent'
import { changed, without } from './pagedRecords'
import type { PendingAttachment, PickedFile } from './records'
import { server } from './server'

const POLL_MS = 2000
const MAX_POLLS = 90
const FINAL = ['READY', 'ERROR']

const RECORDING =
  device.platform === 'ios' ? { ending: 'm4a', type: 'audio/m4a' } : { ending: 'mp4', type: 'audio/mp4' }

/** The actions for files attached to the next question, and for spoken questions. */
export const attachmentActions = (self: AssistantStateInstance) => {
  const isInTray = (id: string) => self.pendingAttachments.some((each) => each.id === id)
  const change = (id: string, fields: Partial<PendingAttachment>) => {
    self.pendingAttachments = changed(self.pendingAttachments, id, fields)
  }

  /** Files added at the same time share one new conversation. A failed request is not reused. */
  function* createConversation(agentId: string, projectId: string | undefined) {
    const field = projectId ? 'projectConversationCreation' : 'conversationInitPromise'
    const create = async () => {
      const answer = await (projectId
        ? AiChatbotServices.createProjectConversation(projectId)
        : AiChatbotServices.initConversationV2(agentId || (await findAgent(self))))
      return answer.data.data.id
    }
    const creation = self[field] ?? create()
    self[field] = creation
    try {
      return yield* toGenerator(whileSignedIn(creation))
    } finally {
      if (self[field] === creation) self[field] = undefined
    }
  }

  /** Returns the conversation to upload the file to. A new chat gets one for it. */
  function* conversationFor(attachmentId: string, agentId: string) {
    if (self.agentConversationId) return self.agentConversationId
    // The running first answer has created a conversation or is about to.
    const first = self.firstConversation && (yield* toGenerator(whileSignedIn(self.firstConversation)))
    // The user may have opened another conversation meanwhile, whose next question then includes the file.
    if (self.agentConversationId) return self.agentConversationId
    if (first) return first

    const projectId = self.activeProjectId
    const created = yield* createConversation(agentId, projectId)
    // If the file was removed, do not open its conversation in the chat, which may be another one by now.
    if (!isInTray(attachmentId)) return created
    if (!self.agentConversationId) {
      self.agentConversationId = created
      self.agentConversationProjectId = projectId
    }
    return self.agentConversationId
  }

  /** Waits until the server has indexed the file, or reports nothing about it. */
  function* waitForIndexing(attachmentId: string, serverId: string) {
    let isSeen = false
    let emptyAnswers = 0
    for (let poll = 0; poll < MAX_POLLS && isInTray(attachmentId); poll++) {
      try {
        const entries =
          (yield* server(AiChatbotServices.getAttachmentStatus(serverId))).data.data.ragIndexing ?? []
        isSeen ||= entries.length > 0
        emptyAnswers = entries.length ? 0 : emptyAnswers + 1
        if (isSeen ? entries.every(({ status }) => FINAL.includes(status)) : emptyAnswers === 2) return
      } catch (error) {
        // The file has been uploaded. One failed status request must not make the user send the file again.
        if (isRefused(error)) throw error
      }
      yield* toGenerator(whileSignedIn(sleep(POLL_MS)))
    }
  }

  const uploadAttachment = flow(function* (agentId: string, { uri, name, type, size }: PickedFile) {
    if (self.remainingAttachmentSlots <= 0) return
    if (self.pendingAttachments.some(({ localUri, failed }) => localUri === uri && !failed)) return
    self.attachmentIdSeq += 1
    const id = `attachment_${self.attachmentIdSeq}`
    self.pendingAttachments = [
      ...self.pendingAttachments,
      { id, localUri: uri, fileName: name, sizeBytes: size, mimeType: type, failed: false },
    ]
    try {
      const conversationId = yield* conversationFor(id, agentId)
      const answer = yield* server(AiChatbotServices.uploadAttachment(conversationId, { uri, name, type }))
      const serverId = answer.data.data.id
      yield* waitForIndexing(id, serverId)
      change(id, { uploadedId: serverId })
    } catch {
      change(id, { failed: true })
    }
  })

  return {
    uploadAttachment,

    /** Puts files back that `clearAgentChat` has removed. Repeats the uploads that had not ended. */
    restoreAttachments(attachments: PendingAttachment[]) {
      const hasEnded = ({ uploadedId, failed }: PendingAttachment) => failed || uploadedId
      self.pendingAttachments = attachments.filter(hasEnded)
      for (const attachment of attachments) {
        if (hasEnded(attachment)) continue
        const { localUri: uri, fileName: name, mimeType: type, sizeBytes: size } = attachment
        void uploadAttachment(self.selectedAgent?.id ?? '', { uri, name, type, size })
      }
    },

    removePendingAttachment(id: string) {
      self.pendingAttachments = without(self.pendingAttachments, id)
    },

    /**
     * Returns the text of a recording, or undefined after a failure, for which it shows a message. A browser
     * passes its own MIME type.
     */
    transcribeRecording: flow(function* (uri: string, type: string = RECORDING.type) {
      const lower = self.raise('isTranscribing')
      // A "blob:" URL contains no file name.
      const lastSegment = uri.startsWith('blob:') ? '' : uri.split('/').pop()
      const ending =
        type === RECORDING.type ? RECORDING.ending : (/^audio\/(\w+)/.exec(type)?.[1] ?? RECORDING.ending)
      const name = lastSegment || `voice-input.${ending}`
      let text: string | undefined
      try {
        text = (yield* server(AiChatbotServices.transcribeAudio({ uri, name, type }))).data.data?.text ?? ''
      } catch {
        showSnackBar({ txMessage: 'copilot.voice_transcription_failed' })
      }
      lower()
      return text
    }),
  }
}
