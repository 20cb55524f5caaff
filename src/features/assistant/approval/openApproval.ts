import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import type { AiChatbotMessage } from '../model/AiChatbotModel'
import type { AiChatbotStore } from '../model/AiChatbotStore'
import { type ApprovalDecision, CLARIFICATION, type ClarificationAnswer } from '../model/approval'
import { buildAnswers, buildUniformDecisions } from './answers'

/** Opens the sheet in which a message's request is answered, and sends what is decided there. */
export function openApproval(message: AiChatbotMessage, store: AiChatbotStore) {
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
    })
    return
  }

  let isShown = false
  let isSent = false
  const answer = (answers: ClarificationAnswer[], closed?: true) => {
    // The sheet tells that it has closed after every submission as well.
    if (isSent) return
    isSent = true
    const editedAction = {
      name: CLARIFICATION,
      args: { ...args, answers, ...(closed && { closed }) },
    } as const
    send([{ type: 'edit', editedAction }])
  }
  // Nobody could answer a sheet without questions, nor ask anything else before it is answered.
  if (!questions.length) {
    answer([])
    return
  }
  keyboard.dismiss()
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
    // A sheet that could not be loaded has asked nobody anything.
    if (isShown) answer(buildAnswers(questions, message.draftAnswers, message.draftCustomAnswers), true)
  }
  const { layout } = args
  if (layout === 'form' || layout === 'table') {
    showBottomSheet('approvalList', { props: { ...props, layout }, options: { onClose } })
  } else showBottomSheet('approvalWizard', { props, options: { onClose } })
}
