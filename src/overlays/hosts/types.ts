import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { MultilangOptions } from '@/design-system/text/translate'
import type { SheetName } from '@/foundation/registries/sheetProps'
import type { TextKey } from '@/i18n/textKeys'

export type BottomSheetOptions = {
  /** Shows the drag handle, with which the user can close the sheet. Default true. */
  enableGestureHandler?: boolean
  /** A tap outside the sheet closes it. Default true. If false, the tap does nothing. */
  backdropTouchable?: boolean
  /** Backdrop and body end above the bottom tab bar. */
  isShowAboveBottomBar?: boolean
  /** The body rises with the keyboard and shrinks by its height. Default true. */
  allowAutoResizeWithKeyboard?: boolean
  /** As high as the content, without a maximum. */
  isFullScreen?: boolean
  /**
   * For the first 800 ms the whole window ignores taps, and the sheet ignores Back: they were meant for the
   * screen below.
   */
  ignoresEarlyTaps?: boolean
  /** Runs once when the sheet has closed, whatever closed it. Does not run if another sheet replaces it. */
  onClose?: () => void
}

export type ShowSheetArgs = { props?: object; options?: BottomSheetOptions }

export type SnackBarOptions = {
  message?: string
  /** Wins over `message`. */
  txMessage?: TextKey
  tOptions?: MultilangOptions
  /** Name of an icon of the icon set. */
  icon?: string
  iconColor?: string
  action?: {
    label: string
    onPress?: () => void
    style?: StyleProp<ViewStyle>
    labelStyle?: StyleProp<TextStyle>
  }
  /** Default true. */
  autoDismiss?: boolean
  /** Milliseconds until the bar hides by itself. Default 3000. */
  duration?: number
  /** Positions the bar as if there were no tab bar. */
  ignoreBottomTab?: boolean
  containerStyle?: StyleProp<ViewStyle>
  messageStyle?: StyleProp<TextStyle>
}

/** Texts are shown as they are: translate them before the call. */
export type AlertModalOptions = {
  /** Chooses the icon. Default "warning". */
  variant?: 'warning' | 'delete' | 'cancel'
  title?: string
  description?: ReactNode
  /** A button without a title is not drawn. */
  leftBtnTitle?: string
  rightBtnTitle?: string
  leftBtnStyle?: StyleProp<TextStyle>
  rightBtnStyle?: StyleProp<ViewStyle>
  onPressLeftBtn?: () => void
  onPressRightBtn?: () => void
}

export type ActionStatusOptions = {
  status?: 'success' | 'fail' | 'warning'
  title?: string
  subTitle?: string
  description?: string
  customDescriptionComponent?: ReactNode
  /** Always shows a back and a confirm button, regardless of the status. Confirm does not close the page. */
  isCustomButtonAction?: boolean
  /** Default true. */
  allowGoBack?: boolean
  backTitle?: string
  confirmTitle?: string
  onBackPress?: () => void
  onConfirm?: () => void
  isTemplateShipping?: boolean
}

type ActionSheetTexts = {
  title?: string
  txTitle?: TextKey
  tOptionTitle?: MultilangOptions
  message?: string
  txMessage?: TextKey
  tOptionMessage?: MultilangOptions
  labelCancel?: string
  txLabelCancel?: TextKey
  onCancel?: () => void
  hideCancelBtn?: boolean
}

export type SheetAction = {
  label?: string
  txLabel?: TextKey
  tOptionLabel?: MultilangOptions
  onPress?: () => void
}

export type ActionSheetConfirmation = ActionSheetTexts & {
  labelConfirm?: string
  txLabelConfirm?: TextKey
  onConfirm?: () => void
  actions?: undefined
}

export type ActionSheetList = ActionSheetTexts & { actions: SheetAction[] }

/** A confirmation, or a list if `actions` is given. Translation keys take precedence over texts. */
export type ActionSheetConfig = ActionSheetConfirmation | ActionSheetList

/** One picture or video of the full-screen viewer and the media grid. */
export type MediaItem = {
  type: 'image' | 'video'
  path: string
  id?: string | number
  thumbnail?: string
  localAsset?: unknown
  width?: number
  height?: number
  isLoading?: boolean
}

export type RootOverlay = { component: ComponentType }

export type SheetHost = {
  show(name: SheetName, args?: ShowSheetArgs): void
  hide(): void
  hideUnlessRequired(): void
  readonly isOpen: boolean
}
export type ActionSheetHost = { show(config: ActionSheetConfig): void; hide(): void }
export type SnackBarHost = { show(options: SnackBarOptions): void; hide(): void }
export type AlertHost = { show(options: AlertModalOptions): void; hide(): void }
export type ActionStatusHost = { show(options: ActionStatusOptions): void; hide(): void }
export type MediaHost = { show(items: MediaItem[], index?: number): void; hide(): void }
export type RootOverlayHost = { show(entry: RootOverlay): void; hide(): void; readonly height: number }
