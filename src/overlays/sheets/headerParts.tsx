import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CaretLeft } from '@/design-system/icons/CaretLeft'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

export type SheetTitleProps = {
  title?: string
  txTitle?: TextKey
  /** Override the title's default text props. */
  textProps?: BaseTextProps
  isLeftAlignTitle?: boolean
}

const reach = { top: 12, bottom: 13, left: 16, right: 16 }

type HeaderButtonProps = { icon: 'back' | 'close'; isShown?: boolean; onPress?: () => void }

/** A hidden button keeps its space, so that the title stays centred. */
export const HeaderButton = ({ icon, isShown = false, onPress }: HeaderButtonProps) => (
  <Touchable
    hitSlop={reach}
    disabled={!isShown}
    onPress={onPress}
    accessibilityLabel={translate(icon === 'back' ? 'general.back' : 'general.close')}
    aria-hidden={!isShown}
    style={isShown ? undefined : styles.hidden}
  >
    {icon === 'back' ? <CaretLeft /> : <CloseOutlinedIcon width={20} />}
  </Touchable>
)

export const HeaderTitle = ({ title, txTitle, textProps, isLeftAlignTitle }: SheetTitleProps) => (
  <BaseText
    variant="h4"
    fontStyle="semi-bold"
    multilangKey={txTitle}
    {...textProps}
    style={[styles.title, isLeftAlignTitle ? styles.left : styles.centred, textProps?.style]}
  >
    {title}
  </BaseText>
)

type RowProps = { isShowBorderBottom?: boolean; children: ReactNode }

export const HeaderRow = ({ isShowBorderBottom, children }: RowProps) => (
  <View style={[styles.row, isShowBorderBottom && styles.border]}>{children}</View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
  },
  border: { borderBottomWidth: 0.5, borderBottomColor: AppTheme.conditional_button_divider },
  title: { flex: 1 },
  left: { textAlign: 'left' },
  centred: { textAlign: 'center' },
  hidden: { opacity: 0 },
})
