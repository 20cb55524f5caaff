export interface AlertButton {
  text: string
  onPress?: () => void
  /** How the system draws the button. */
  style?: 'default' | 'cancel' | 'destructive'
}

/** Shows the system's dialog. Without `buttons` it has a single OK button. */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { cancelable?: boolean },
) => void
