import { HeaderButton, HeaderRow, HeaderTitle, type SheetTitleProps } from './headerParts'

type Props = SheetTitleProps & {
  isShowBackIcon?: boolean
  onBack?: () => void
  /** A close button before the title. */
  isShowRightCloseIcon?: boolean
  /** A close button at the end. */
  isShowCloseIcon?: boolean
  onClose?: () => void
  isShowBorderBottom?: boolean
}

/** Header row of a sheet that can be closed at either side of its title. */
export const TemplateHeaderSheet = (props: Props) => (
  <HeaderRow isShowBorderBottom={props.isShowBorderBottom}>
    {props.isShowBackIcon && !props.isLeftAlignTitle ? (
      <HeaderButton icon="back" isShown onPress={props.onBack} />
    ) : null}
    {props.isLeftAlignTitle && !props.isShowRightCloseIcon ? null : (
      <HeaderButton icon="close" isShown={props.isShowRightCloseIcon} onPress={props.onClose} />
    )}
    <HeaderTitle {...props} />
    <HeaderButton icon="close" isShown={props.isShowCloseIcon} onPress={props.onClose} />
  </HeaderRow>
)
