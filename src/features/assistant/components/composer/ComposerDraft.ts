import { makeAutoObservable } from 'mobx'
import type { AgentSummary } from '../../model/records'

/** The question that is being written. The composer alone reads it, so that typing draws nothing else anew. */
export class ComposerDraft {
  draftText = ''
  /** Picked while typing "@". */
  mentionedAgents: AgentSummary[] = []
  /** Given by the text field while it is drawn. */
  showInField: (text: string) => void = () => {}
  focusField: () => void = () => {}

  constructor() {
    makeAutoObservable(this, { showInField: false, focusField: false }, { autoBind: true })
  }

  type(text: string) {
    this.draftText = text
  }
  forgetMentions() {
    this.mentionedAgents = []
  }
  /** Puts a ready text into the field. */
  fillComposer(text: string) {
    this.draftText = text
    this.showInField(text)
    // The sheet or screen that the text comes from is still on its way out.
    setTimeout(() => this.focusField(), 100)
  }
}
