/**
 * Shows a local file over the app; `onClose` runs once, when the person closes it. Rejects when nothing can show it.
 * `saveLabel` names the link that saves the file, where the system has no way of its own.
 */
export type PreviewFile = (path: string, onClose: () => void, saveLabel: string) => Promise<void>
