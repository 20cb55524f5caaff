/**
 * Hears text messages while the returned function has not been called. The system asks the person about each
 * message before it hands over its text. Where the system offers received codes by itself, nothing is heard.
 */
export type ListenForSms = (listener: (text: string) => void) => () => void
