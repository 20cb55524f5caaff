import { type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { RegexHelper } from '@/foundation/helpers/RegexHelper'
import {
  type ApprovalRequest,
  CLARIFICATION,
  type ClarificationArgs,
  readableAction,
  readableQuestion,
  withoutNulls,
} from './approval'
import { type Chunk, createChunkQueue } from './chunkQueue'
import type { Rating } from './records'
import {
  type ArtifactFileRef,
  addText,
  addToolCall,
  extendLast,
  type MessageSegment,
  type StreamedArtifact,
  type ToolCallRecord,
} from './segments'

const MEDIA_BLOCK = /====MEDIA====\n([\s\S]*?)\n====END_MEDIA====/g

export type GenerativeStatus = 'generating' | 'done' | 'pausing'

export interface UserAttachmentItem {
  uri: string
  fileName: string
  sizeBytes: number
  mimeType: string
  attachmentId?: string
}

const mediaUrls = (payload: string): string[] => {
  try {
    const { type, items } = JSON.parse(payload)
    return type === 'media' && Array.isArray(items) ? items.flatMap((item) => item?.url || []) : []
  } catch {
    return []
  }
}

/** One message: a question ("sender") or an answer ("receiver") that may still be arriving. */
export const AiChatbotModel = types
  .model('AiChatbot', {
    id: types.string,
    message: types.frozen<Record<string, string> | undefined>(),
    type: types.enumeration<'sender' | 'receiver'>(['sender', 'receiver']),
    /** The key of `message` that holds the text. */
    languageDefault: types.frozen<string | undefined>(),
    updatedAt: types.maybeNull(types.string),
    feedback: types.maybeNull(types.enumeration<Rating>(['LIKE', 'DISLIKE'])),
    userAttachments: types.optional(types.frozen<readonly UserAttachmentItem[]>(), []),
    /** The segments of an answer from the history. */
    historySegments: types.optional(types.frozen<readonly MessageSegment[]>(), []),
  })
  .volatile((self) => ({
    /** Stays the same when the server assigns an id, so that the list keeps the row mounted. */
    rowKey: self.id,
    generativeStatus: (self.type === 'receiver' ? 'generating' : 'done') as GenerativeStatus,
    isLoadingGenerator: false,
    /** The answer is complete, so the footer may show. */
    isUICompletedAnimation: false,
    /** The stream was interrupted, so the answer is incomplete. */
    isCutOff: false,
    messageTemp: '',
    segments: [] as MessageSegment[],
    isPendingFirstChunk: false,
    toolStatusLabel: '',
    /** The server's id of the question while its answer can be stopped. */
    generatingMessageId: null as string | null,
    /**
     * The same id, but kept after the answer has ended. It identifies the question in pages of the history.
     */
    questionId: null as string | null,
    pendingApproval: null as ApprovalRequest | null,
    hasAutoOpenedApproval: false,
    draftAnswers: {} as Record<string, string[]>,
    draftCustomAnswers: {} as Record<string, string>,
  }))
  .views((self) => {
    const clarification = () => {
      const first = self.pendingApproval?.actionRequests?.[0]
      return first?.name === CLARIFICATION ? (first.args as ClarificationArgs | undefined) : undefined
    }
    const questions = () => {
      const asked = clarification()?.questions
      return Array.isArray(asked) ? asked.map(readableQuestion) : null
    }
    const otherActions = () =>
      (self.pendingApproval?.actionRequests ?? [])
        .filter(({ name }) => name !== CLARIFICATION)
        .map(readableAction)
    return {
      get isFullyAnimationCompleted() {
        return self.generativeStatus !== 'generating' && self.isUICompletedAnimation
      },
      get isUseful() {
        return self.feedback === 'LIKE'
      },
      get isNotUseful() {
        return self.feedback === 'DISLIKE'
      },
      get displaySegments(): readonly MessageSegment[] {
        return self.segments.length ? self.segments : self.historySegments
      },
      /**
       * False for a request without content. The user could not answer it, and it would block all further
       * questions.
       */
      get hasPendingApproval() {
        return questions() !== null || otherActions().length > 0
      },
      get pendingClarificationArgs() {
        return clarification() ?? null
      },
      get pendingClarificationQuestions() {
        return questions()
      },
      get pendingDestructiveActions() {
        return otherActions()
      },
      get messageForLanguage(): string | undefined {
        return self.message?.[self.languageDefault ?? '']
      },
    }
  })
  .views((self) => ({
    /** The pictures of the answer, for the media viewer. */
    get imagesMedia() {
      const text = self.messageTemp || self.messageForLanguage || ''
      const urls = [...text.matchAll(RegexHelper.IMAGE_MULTI_REG)].map(([url]) => url)
      for (const [, payload = ''] of text.matchAll(MEDIA_BLOCK)) {
        for (const url of mediaUrls(payload)) if (!urls.includes(url)) urls.push(url)
      }
      return urls.map((url) => ({ id: url, path: url, type: 'image' as const }))
    },
  }))
  .views((self) => ({
    /**
     * The segments that the next chunk is appended to. A stored answer continues after its stored segments.
     */
    get continuedSegments(): readonly MessageSegment[] {
      if (self.displaySegments.length || !self.messageTemp) return self.displaySegments
      return [{ type: 'text', content: self.messageTemp }]
    },
  }))
  .actions((self) => ({
    applyChunks(pieces: Chunk[]) {
      self.isPendingFirstChunk = false
      for (const piece of pieces) {
        if (piece.kind === 'text') {
          self.segments = addText(self.continuedSegments, piece.chunk)
          self.messageTemp += piece.chunk
          continue
        }
        const { chunk, blockIndex } = piece
        self.segments = extendLast(
          self.continuedSegments,
          'reasoning',
          (last) => (last.blockIndex === blockIndex ? { ...last, text: last.text + chunk } : undefined),
          () => ({ type: 'reasoning', text: chunk, blockIndex }),
        )
      }
    },
  }))
  .actions((self) => {
    const queue = createChunkQueue(self.applyChunks)
    const enqueue = (piece: Chunk) => {
      if (self.generativeStatus === 'generating' && piece.chunk) queue.add(piece)
    }
    /** Applies all queued text before a segment of another kind, to keep the order. */
    const insert = (change: (segments: readonly MessageSegment[]) => MessageSegment[]) => {
      queue.flush()
      self.isPendingFirstChunk = false
      self.segments = change(self.continuedSegments)
    }
    const begin = () => {
      self.generativeStatus = 'generating'
      self.isLoadingGenerator = true
      self.isUICompletedAnimation = false
      self.isPendingFirstChunk = true
      self.isCutOff = false
    }

    return {
      changeFeedBack(rating: Rating | null) {
        self.feedback = rating
      },
      setId(id: string) {
        self.id = id
      },
      setToolStatusLabel(label: string) {
        self.toolStatusLabel = label
      },
      setGeneratingMessageId(id: string | null) {
        self.generatingMessageId = id
        self.questionId = id ?? self.questionId
      },
      setPendingApproval(request: ApprovalRequest | null) {
        self.pendingApproval = withoutNulls(request)
        if (request) self.hasAutoOpenedApproval = false
      },
      markApprovalAutoOpened() {
        self.hasAutoOpenedApproval = true
      },
      setDraftAnswer(id: string, selected: string[]) {
        self.draftAnswers = { ...self.draftAnswers, [id]: selected }
      },
      setDraftCustomAnswer(id: string, text: string) {
        self.draftCustomAnswers = { ...self.draftCustomAnswers, [id]: text }
      },
      clearDraftAnswers() {
        self.draftAnswers = {}
        self.draftCustomAnswers = {}
      },
      restoreDraftAnswers(selected: Record<string, string[]>, custom: Record<string, string>) {
        self.draftAnswers = selected
        self.draftCustomAnswers = custom
      },
      markCutOff() {
        self.isCutOff = true
      },

      startStream() {
        queue.drop()
        self.messageTemp = ''
        self.segments = []
        begin()
      },
      /** Continues the same answer after an approval decision. */
      resumeStream() {
        queue.flush()
        begin()
        self.pendingApproval = null
      },
      appendStreamChunk: (chunk: string) => enqueue({ kind: 'text', chunk }),
      appendReasoningChunk: (chunk: string, blockIndex: number) =>
        enqueue({ kind: 'reasoning', chunk, blockIndex }),
      setReasoningSummary(blockIndex: number, summary: string) {
        queue.flush()
        self.segments = self.segments.map((segment) =>
          segment.type === 'reasoning' && segment.blockIndex === blockIndex
            ? { ...segment, summary }
            : segment,
        )
      },
      setDesignNote(text: string, blockIndex: number) {
        if (self.generativeStatus !== 'generating') return
        insert((segments) =>
          extendLast(
            segments,
            'reasoning',
            (last) => (last.blockIndex === blockIndex ? { ...last, text } : undefined),
            () => ({ type: 'reasoning', text, blockIndex }),
          ),
        )
      },
      upsertArtifact(artifact: StreamedArtifact) {
        if (self.generativeStatus !== 'generating') return
        insert((segments) =>
          extendLast(
            segments,
            'artifact',
            (last) =>
              last.artifact.identifier === artifact.identifier ? { type: 'artifact', artifact } : undefined,
            () => ({ type: 'artifact', artifact }),
          ),
        )
      },
      addArtifactFile(file: ArtifactFileRef) {
        if (self.generativeStatus !== 'generating') return
        insert((segments) => [...segments, { type: 'artifact_file', file }])
      },
      addToolCall(id: string, tool: string, args: Record<string, unknown>) {
        insert((segments) => addToolCall(segments, { id, tool, args, status: 'running' }))
      },
      updateToolCallResult(
        id: string,
        status: string,
        summary?: string,
        preview?: ToolCallRecord['preview'],
      ) {
        const isMeant = (call: ToolCallRecord) => call.id === id
        if (!self.segments.some((segment) => segment.type === 'tools' && segment.calls.some(isMeant))) return
        self.segments = self.segments.map((segment) =>
          segment.type === 'tools' && segment.calls.some(isMeant)
            ? {
                ...segment,
                calls: segment.calls.map((call) =>
                  isMeant(call) ? { ...call, status, summary, preview } : call,
                ),
              }
            : segment,
        )
      },
      completeStream() {
        queue.flush()
        self.message = { ...self.message, [self.languageDefault ?? '']: self.messageTemp }
        self.generativeStatus = 'done'
        self.isLoadingGenerator = false
        self.isUICompletedAnimation = true
        self.isPendingFirstChunk = false
      },
      stopGen() {
        if (self.generativeStatus !== 'generating') return
        self.generativeStatus = 'pausing'
        self.isLoadingGenerator = false
      },
      /** Shows an answer from the history as stored. */
      resetMessage() {
        queue.drop()
        self.messageTemp = self.messageForLanguage ?? ''
        self.segments = []
        self.generativeStatus = 'done'
        self.isUICompletedAnimation = true
      },
      flushStreamBuffer: queue.flush,
      beforeDestroy: queue.drop,
    }
  })

export type AiChatbotMessage = Instance<typeof AiChatbotModel>
export type AiChatbotRecord = SnapshotIn<typeof AiChatbotModel>
