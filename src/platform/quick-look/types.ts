/**
 * Shows a local file over the app; `onClose` runs once, when the person closes it. Rejects when nothing can show it.
 * `labels` name the ways to save the file and to close it, where the system has none of its own.
 */
export type PreviewFile = (
  path: string,
  onClose: () => void,
  labels: { save: string; close: string },
) => Promise<void>
