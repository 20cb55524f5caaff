import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { MultilangOptions } from '@/design-system/text/translate'
import type { SheetName } from '@/foundation/registries/sheetProps'
import type { TextKey } from '@/i18n/textKeys'

export type BottomSheetOptions = {
  /** The drag handle, and with it the drag that closes the sheet. Default true. */
  enableGestureHandler?: boolean
  /** A tap beside the sheet closes it. Default true; when false the tap still does not reach the screen. */
  backdropTouchable?: boolean
  /** Backdrop and body end above the bottom tab bar. */
  isShowAboveBottomBar?: boolean
  /** The body rises with the keyboard and shrinks by its height. Default true. */
  allowAutoResizeWithKeyboard?: boolean
  /** As high as the content, without a maximum. */
  isFullScreen?: boolean
  /** Runs once when the sheet has closed, whatever closed it. */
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
  /** Stand above the bottom inset even where there is a tab bar. */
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
  /** A back and a confirm button whatever the status; confirm leaves the page open. */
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

/** A confirmation, or a list of actions when `actions` is given. A key wins over the ready text. */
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
  giveWay(): void
  readonly isOpen: boolean
}
export type ActionSheetHost = { show(config: ActionSheetConfig): void; hide(): void }
export type SnackBarHost = { show(options: SnackBarOptions): void; hide(): void }
export type AlertHost = { show(options: AlertModalOptions): void; hide(): void }
export type ActionStatusHost = { show(options: ActionStatusOptions): void; hide(): void }
export type MediaHost = { show(items: MediaItem[], index?: number): void; hide(): void }
export type RootOverlayHost = { show(entry: RootOverlay): void; hide(): void; readonly height: number }
