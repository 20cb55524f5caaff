export interface AlertButton {
  text: string
  onPress?: () => void
  /** As the system draws them; "cancel" also answers a dismissal. */
  style?: 'default' | 'cancel' | 'destructive'
}

/** The system's own dialog. Without buttons it gets one that says OK. */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { cancelable?: boolean },
) => void
