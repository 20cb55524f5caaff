import { makeAutoObservable, observable } from 'mobx'
import { createRef } from 'react'
import type { MarkedFieldHandle, TextEdit, TextSelection } from '@/design-system/inputs/useMarkedField'
import type { AiChatbotStore } from '../model/AiChatbotStore'
import type { AgentSummary } from '../model/records'
import { applyMentionDeletion, buildMentionQuestion, findMentionQuery, mentionLabel } from './mentions'

/** Waits until the sheet or the recorder that the text comes from has closed. */
const FOCUS_AFTER_MS = 100

/** One more agent than the picker shows at once, so that scrolling loads the next page. */
const ENOUGH_AGENTS = 6

/** The question in the composer. Only the composer reads the text, so that typing re-renders nothing else. */
export class ComposerDraft {
  draftText = ''
  draftSelection: TextSelection = { start: 0, end: 0 }
  /** The agents picked while typing "@". They stay when their names are deleted. */
  mentionedAgents: AgentSummary[] = []
  readonly field = createRef<MarkedFieldHandle>()

  constructor(private readonly store: AiChatbotStore) {
    // These values are always replaced, never mutated.
    const plain = { draftSelection: observable.ref, mentionedAgents: observable.ref }
    makeAutoObservable<this, 'store'>(this, { store: false, field: false, ...plain }, { autoBind: true })
  }

  /** The "@" word at the caret. Undefined if there is none, or if the chat does not support mentions. */
  get mentionQuery() {
    return this.store.isMentionEnabled ? findMentionQuery(this.draftText, this.draftSelection.end) : undefined
  }
  get isMentioning() {
    return Boolean(this.mentionQuery)
  }
  get offeredAgents(): AgentSummary[] {
    const query = this.mentionQuery?.query ?? ''
    return this.store.mentionableAgents.filter(({ name }) => name.toLowerCase().includes(query))
  }
  get canSend() {
    const { isUploadingAnyAttachment, uploadedAttachmentIds } = this.store
    return !isUploadingAnyAttachment && Boolean(this.draftText.trim() || uploadedAttachmentIds.length)
  }

  edit({ text, selection }: Pick<TextEdit, 'text' | 'selection'>) {
    const left =
      this.store.isMentionEnabled && applyMentionDeletion(this.draftText, text, this.mentionedAgents)
    if (left) return this.write(left.text, left.caret)
    this.draftText = text
    this.draftSelection = selection
  }
  select(selection: TextSelection) {
    this.draftSelection = selection
  }
  /** Loads further pages until enough agents match the "@" word. */
  async findMoreAgents() {
    const { store } = this
    while (this.isMentioning && this.offeredAgents.length < ENOUGH_AGENTS) {
      const page = store.agentsPage
      await store.loadMoreAgents()
      if (store.agentsPage === page) return
    }
  }
  mention(agent: AgentSummary) {
    if (!this.mentionQuery) return
    const { start, end } = this.mentionQuery
    const label = `${mentionLabel(agent)} `
    this.write(this.draftText.slice(0, start) + label + this.draftText.slice(end), start + label.length)
    if (!this.mentionedAgents.some(({ id }) => id === agent.id)) {
      this.mentionedAgents = [...this.mentionedAgents, agent]
    }
  }
  /** Called for the Return key. Completes an "@" word with the first offered agent, or sends the question. */
  submit() {
    const [agent] = this.isMentioning ? this.offeredAgents : []
    if (agent) this.mention(agent)
    else this.sendQuestion(this.draftText)
  }
  forgetMentions() {
    this.mentionedAgents = []
  }

  /** Replaces the text, for example with a prompt, and focuses the field. */
  fillComposer(text: string) {
    this.write(text)
    this.focusSoon()
  }
  focusSoon() {
    setTimeout(() => this.field.current?.focus(), FOCUS_AFTER_MS)
  }
  /** Appends a transcript to the current text. */
  addTranscript(text: string) {
    this.write(this.draftText.trim() ? `${this.draftText} ${text}` : text)
  }

  /** Sends a question, whether it was typed or suggested by an answer. */
  sendQuestion(text: string) {
    const { store } = this
    // The store would stop the running answer instead of sending.
    if (store.isLoadingGenerative) return
    if (!text.trim() && !store.uploadedAttachmentIds.length) return
    // A file that is still uploading would show in the question but never reach the assistant.
    if (store.isUploadingAnyAttachment) return
    const question = store.isMentionEnabled ? buildMentionQuestion(text, this.mentionedAgents) : text
    // False if the store rejects the question. The text then stays in the field.
    const isTaken = store.canAsk
    const isTyped = text === this.draftText
    const { mentionedAgents } = this
    const takeBack = () => {
      // A suggested question is not restored, because the answer shows its suggestions again.
      if (!isTyped) return true
      if (this.draftText) return false
      this.write(text)
      this.mentionedAgents = mentionedAgents
      return true
    }
    void store.sendMessageV2(question, store.selectedAgent?.id ?? '', store.webSearchEnabled, takeBack)
    if (!isTaken || !isTyped) return
    this.write('')
    this.forgetMentions()
  }

  private write(text: string, caret = text.length) {
    this.draftText = text
    this.draftSelection = { start: caret, end: caret }
    this.field.current?.setCaret(caret)
  }
}
