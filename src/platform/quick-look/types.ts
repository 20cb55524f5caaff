/** Shows a local file over the app; `onClose` runs once, when the person closes it. Rejects when nothing can show it. */
export type PreviewFile = (path: string, onClose: () => void) => Promise<void>
