export type SystemActionSheet = {
  title?: string
  message?: string
  options: string[]
  destructiveButtonIndex?: number
  cancelButtonIndex?: number
  cancelButtonTintColor?: string
}

/** Missing where the system has no action sheet and the app draws its own. */
export type ShowSystemActionSheet =
  ((sheet: SystemActionSheet, onChosen: (index: number) => void) => void) | undefined
