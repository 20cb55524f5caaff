import type { AiChatbotMessage } from '../../model/AiChatbotModel'

/** Leads to what the assistant asks before it may go on. */
export const PendingApprovalBanner = (_: { data: AiChatbotMessage }) => null
