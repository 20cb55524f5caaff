export type SystemActionSheet = {
  title?: string
  message?: string
  options: string[]
  destructiveButtonIndex?: number
  cancelButtonIndex?: number
  cancelButtonTintColor?: string
}

/** Undefined where the system has no action sheet. The app then draws its own. */
export type ShowSystemActionSheet =
  ((sheet: SystemActionSheet, onChosen: (index: number) => void) => void) | undefined
