import { useRef, useState } from 'react'
import type { ClarificationAnswer, ClarificationQuestion } from '../model/approval'
import { buildAnswers, hasOptions, isAnswered, type Picks, type Texts, takesText } from './answers'

/** The props of the sheets that ask the assistant's questions. */
export type ClarificationSheetProps = {
  questions: ClarificationQuestion[]
  initialAnswers?: Picks
  initialCustomAnswers?: Texts
  onChangeDraft: (id: string, selected: string[]) => void
  onChangeCustomDraft: (id: string, text: string) => void
  onSubmit: (answers: ClarificationAnswer[]) => void
  /** Called when the questions are on screen. Closing the sheet before that does not count as an answer. */
  onShown?: () => void
}

/**
 * Holds the answers while the sheet is open. Reports each change at once, so that none is lost when the sheet
 * closes.
 */
export function useAnswers(props: ClarificationSheetProps) {
  const [given, setGiven] = useState(() => ({
    picks: props.initialAnswers ?? {},
    texts: props.initialCustomAnswers ?? {},
  }))
  const latest = useRef({ ...given, props })
  latest.current.props = props

  // Created once and reads the latest answers, so that only the changed row re-renders.
  const [actions] = useState(() => {
    const current = latest.current
    const publish = () => setGiven({ picks: current.picks, texts: current.texts })

    const setPicks = (id: string, selected: string[]) => {
      current.picks = { ...current.picks, [id]: selected }
      current.props.onChangeDraft(id, selected)
      publish()
    }
    const setText = (id: string, text: string) => {
      current.texts = { ...current.texts, [id]: text }
      current.props.onChangeCustomDraft(id, text)
      publish()
    }
    return {
      setPicks,
      /**
       * In a single-choice question, an option and a typed answer replace each other. A multiple-choice
       * question keeps both.
       */
      pick({ id, multiSelect }: ClarificationQuestion, label: string) {
        const selected = current.picks[id] ?? []
        if (multiSelect) {
          const isPicked = selected.includes(label)
          setPicks(id, isPicked ? selected.filter((each) => each !== label) : [...selected, label])
          return
        }
        setPicks(id, [label])
        if (current.texts[id]) setText(id, '')
      },
      write(question: ClarificationQuestion, text: string) {
        const { id, multiSelect } = question
        setText(id, text)
        const isExclusive = hasOptions(question) && !multiSelect && text.trim() !== ''
        if (isExclusive && current.picks[id]?.length) setPicks(id, [])
      },
      clear({ id }: ClarificationQuestion) {
        if (current.texts[id]) setText(id, '')
        if (current.picks[id]?.length) setPicks(id, [])
      },
      isDone(question: ClarificationQuestion) {
        const { id } = question
        const text = takesText(question) ? current.texts[id] : ''
        return isAnswered(question, current.picks[id] ?? [], text ?? '')
      },
      build: () => buildAnswers(current.props.questions, current.picks, current.texts),
    }
  })
  return { ...given, ...actions }
}
