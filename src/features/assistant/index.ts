// The exports for other features.
export type { AiChatbotMessage } from './model/AiChatbotModel'
export * from './model/approval'
export { RemoteAttachmentModel } from './model/RemoteAttachmentModel'
export type * from './model/records'
export type * from './model/segments'
export { AiChatbotServices } from './services/AiChatbotServices'
