/**
 * Listens for text messages until the returned function is called. The system asks the user before it passes
 * the text of a message to the app. Never called on iOS, which itself offers received codes to the user.
 */
export type ListenForSms = (listener: (text: string) => void) => () => void
