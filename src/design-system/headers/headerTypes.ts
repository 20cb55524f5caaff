import type { MultilangOptions } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'

export type TextAction = {
  label: string
  /** Without this callback the button is faded and disabled. */
  onPressTextAction?: () => void
  isDisableTextAction?: boolean
}

/** Header options of a screen. */
export type HeaderOptions = {
  /** Wins over `title`. */
  txTitle?: TextKey
  txTitleOption?: MultilangOptions
  title?: string
  /** Hides `title`, but not `txTitle`. */
  hideTitle?: boolean
  /** "left" is the look of a tab's first screen: a large title and no back button. Default "center". */
  headerTitleAlign?: 'left' | 'center'
  hasBorderBottom?: boolean

  /** The company's logo in place of the back icon. */
  showLogo?: boolean
  /** Default true. */
  showLeftIcon?: boolean
  leftIconType?: 'close' | 'back'
  /** Called by the button on the left. By default the screen goes back. */
  onPress?: () => void

  /** False hides the icons on the right, but not a `textAction`. */
  shownHeaderRight?: boolean
  hideSearchIcon?: boolean
  hideNotifyIcon?: boolean
  /** Called by the search icon. By default the global search opens. */
  onSearchIcon?: () => void
  showAvatar?: boolean
  /** One text button in place of the icons. */
  textAction?: TextAction
}
