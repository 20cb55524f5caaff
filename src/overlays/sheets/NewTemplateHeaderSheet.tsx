import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { HeaderButton, HeaderRow, HeaderTitle, type SheetTitleProps } from './headerParts'

type Props = SheetTitleProps & {
  isShowBackIcon?: boolean
  onBack?: () => void
  isShowCloseIcon?: boolean
  onClose?: () => void
  isRightTitleReset?: boolean
  onPressReset?: () => void
  isShowBorderBottom?: boolean
}

/** Header row of a sheet: back, title, and close or reset at the end. */
export const NewTemplateHeaderSheet = (props: Props) => (
  <HeaderRow isShowBorderBottom={props.isShowBorderBottom}>
    {props.isLeftAlignTitle ? null : (
      <HeaderButton icon="back" isShown={props.isShowBackIcon} onPress={props.onBack} />
    )}
    <HeaderTitle {...props} />
    <HeaderButton icon="close" isShown={props.isShowCloseIcon} onPress={props.onClose} />
    {props.isRightTitleReset ? (
      <Touchable hitSlop={reach} style={styles.reset} onPress={props.onPressReset}>
        <BaseText variant="body1" fontStyle="medium" multilangKey="general.reset" style={styles.resetLabel} />
      </Touchable>
    ) : null}
  </HeaderRow>
)

const reach = { top: 8, bottom: 9, left: 10, right: 10 }

const styles = StyleSheet.create({
  reset: { position: 'absolute', right: Spacing.L },
  resetLabel: { color: AppTheme.character_secondary_2 },
})
