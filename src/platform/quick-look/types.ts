/**
 * Shows a local file over the app. Calls `onClose` once, when the user closes it. Rejects if nothing can show
 * the file. `labels` are the texts of the buttons, where the system has none of its own.
 */
export type PreviewFile = (
  path: string,
  onClose: () => void,
  labels: { save: string; close: string },
) => Promise<void>
