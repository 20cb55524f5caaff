import { makeAutoObservable, observable } from 'mobx'
import { createRef } from 'react'
import type { MarkedFieldHandle, TextEdit, TextSelection } from '@/design-system/inputs/useMarkedField'
import type { AiChatbotStore } from '../model/AiChatbotStore'
import type { AgentSummary } from '../model/records'
import { applyMentionDeletion, buildMentionQuestion, findMentionQuery, mentionLabel } from './mentions'

/** Whatever the text comes from, a sheet or the recorder, is still on its way out. */
const FOCUS_AFTER_MS = 100

/** One more than the list of offered agents shows at once: from then on people scroll for the next page. */
const ENOUGH_AGENTS = 6

/** The question that is being written. The composer alone reads it, so that typing draws nothing else anew. */
export class ComposerDraft {
  draftText = ''
  draftSelection: TextSelection = { start: 0, end: 0 }
  /** Picked while typing "@". They stay when their names are deleted. */
  mentionedAgents: AgentSummary[] = []
  readonly field = createRef<MarkedFieldHandle>()

  constructor(private readonly store: AiChatbotStore) {
    // Replaced at every key, never changed in place.
    const plain = { draftSelection: observable.ref, mentionedAgents: observable.ref }
    makeAutoObservable<this, 'store'>(this, { store: false, field: false, ...plain }, { autoBind: true })
  }

  /** The "@" word at the caret, while agents are offered for it. */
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
  /** Whoever fits may stand on a page that is not here yet. */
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
  forgetMentions() {
    this.mentionedAgents = []
  }

  /** Puts a ready text into the field. */
  fillComposer(text: string) {
    this.write(text)
    this.focusSoon()
  }
  focusSoon() {
    setTimeout(() => this.field.current?.focus(), FOCUS_AFTER_MS)
  }
  /** What was said follows what is written by now. */
  addTranscript(text: string) {
    this.write(this.draftText.trim() ? `${this.draftText} ${text}` : text)
  }

  /** Sends a question, whether it was typed or suggested by an answer. */
  sendQuestion(text: string) {
    const { store } = this
    if (!text.trim() && !store.uploadedAttachmentIds.length) return
    // A file that is still on its way would show in the question and never reach the assistant.
    if (store.isUploadingAnyAttachment) return
    const question = store.isMentionEnabled ? buildMentionQuestion(text, this.mentionedAgents) : text
    // Refused, or it only stops the running answer: what was typed stays in the field.
    const isTaken = store.canAsk
    const isTyped = text === this.draftText
    const { mentionedAgents } = this
    const takeBack = () => {
      // An answer offers its suggestions again by itself.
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
