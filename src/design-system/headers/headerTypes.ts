import type { MultilangOptions } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'

export type TextAction = {
  label: string
  /** Without it the action is drawn faded and takes no press. */
  onPressTextAction?: () => void
  isDisableTextAction?: boolean
}

/** What a screen says about its header. */
export type HeaderOptions = {
  /** Wins over `title`. */
  txTitle?: TextKey
  txTitleOption?: MultilangOptions
  title?: string
  /** Blanks the plain title; a `txTitle` still shows. */
  hideTitle?: boolean
  /** "left" is the look of a tab's first screen: a large title and no back button. Default "center". */
  headerTitleAlign?: 'left' | 'center'
  hasBorderBottom?: boolean

  /** The company's logo in place of the back icon. */
  showLogo?: boolean
  /** Default true. */
  showLeftIcon?: boolean
  leftIconType?: 'close' | 'back'
  /** For the left part. Without it the screen goes back. */
  onPress?: () => void

  /** False removes the right part, though never a `textAction`. */
  shownHeaderRight?: boolean
  hideSearchIcon?: boolean
  hideNotifyIcon?: boolean
  /** Without it the search of everything opens. */
  onSearchIcon?: () => void
  showAvatar?: boolean
  /** One text button in place of the icons. */
  textAction?: TextAction
}
