import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { showBottomSheet } from '@/overlays/hosts/calls'
import type { BottomSheetOptions } from '@/overlays/hosts/types'
import { keyboard } from '@/platform/keyboard'
import type { AiChatbotMessage } from '../model/AiChatbotModel'
import type { AiChatbotStore } from '../model/AiChatbotStore'
import { type ApprovalDecision, CLARIFICATION, type ClarificationAnswer } from '../model/approval'
import { buildAnswers, buildUniformDecisions } from './answers'

/**
 * Opens the sheet in which the user answers a message's request, and sends the decisions. Set
 * `options.ignoresEarlyTaps` for a sheet that opens by itself.
 */
export function openApproval(
  message: AiChatbotMessage,
  store: AiChatbotStore,
  options?: Pick<BottomSheetOptions, 'ignoresEarlyTaps'>,
) {
  const request = message.pendingApproval
  const { pendingClarificationArgs: args, pendingClarificationQuestions: questions } = message
  const actions = message.pendingDestructiveActions
  const send = (decisions: ApprovalDecision[]) => void store.submitApprovalDecisions(decisions, request)

  if (!args || !questions) {
    if (!actions.length) return
    keyboard.dismiss()
    showBottomSheet('approvalConfirm', {
      props: {
        actions,
        onApprove: () => send(buildUniformDecisions(actions, 'approve')),
        onReject: () => send(buildUniformDecisions(actions, 'reject')),
      },
      options,
    })
    return
  }

  let isShown = false
  let isSent = false
  const answer = (answers: ClarificationAnswer[], closed?: true) => {
    // `onClose` is also called after a submission.
    if (isSent) return
    isSent = true
    const editedAction = {
      name: CLARIFICATION,
      args: { ...args, answers, ...(closed && { closed }) },
    } as const
    send([{ type: 'edit', editedAction }])
  }
  // Without questions the user has nothing to answer, and the chat accepts no new question before an answer.
  if (!questions.length) {
    answer([])
    return
  }
  keyboard.dismiss()
  const isStillHere = screenStaysInFront()
  const props = {
    questions,
    initialAnswers: message.draftAnswers,
    initialCustomAnswers: message.draftCustomAnswers,
    onChangeDraft: message.setDraftAnswer,
    onChangeCustomDraft: message.setDraftCustomAnswer,
    onSubmit: (answers: ClarificationAnswer[]) => answer(answers),
    onShown: () => {
      isShown = true
    },
  }
  const onClose = () => {
    // Closing is no answer if the sheet failed to load, or if a notification has opened another screen.
    if (isShown && isStillHere())
      answer(buildAnswers(questions, message.draftAnswers, message.draftCustomAnswers), true)
  }
  const { layout } = args
  if (layout === 'form' || layout === 'table') {
    showBottomSheet('approvalList', { props: { ...props, layout }, options: { ...options, onClose } })
  } else showBottomSheet('approvalWizard', { props, options: { ...options, onClose } })
}
