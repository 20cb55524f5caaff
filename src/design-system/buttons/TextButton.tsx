import type { ComponentType } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import type { MultilangOptions } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { Touchable, type TouchableProps } from './Touchable'

export type TextButtonProps = Omit<TouchableProps, 'children'> & {
  /** Takes precedence over `multilangLabel`, unless empty. */
  label?: string
  multilangLabel?: TextKey
  multiLangOptions?: MultilangOptions
  labelStyle?: StyleProp<TextStyle>
  /** Keeps a disabled button at full opacity. */
  keepOpacity?: boolean
  numberOfLines?: number
  Leading?: ComponentType
}

// Enlarges the touch area: a line of text has only half the height that a thumb needs.
const reach = { top: 10, bottom: 10 }

export function TextButton({
  label,
  multilangLabel,
  multiLangOptions,
  labelStyle,
  keepOpacity = false,
  numberOfLines = 1,
  Leading,
  disabled,
  style,
  ...rest
}: TextButtonProps) {
  const { primary } = useTheme()
  return (
    <Touchable
      hitSlop={reach}
      {...rest}
      disabled={disabled}
      style={[style, Leading && styles.row, disabled && !keepOpacity ? styles.disabled : styles.enabled]}
    >
      {Leading ? <Leading /> : null}
      <BaseText
        variant="subtitle2"
        fontStyle="medium"
        numberOfLines={numberOfLines}
        multilangKey={label ? undefined : multilangLabel}
        multilangOptions={multiLangOptions}
        style={[{ color: primary }, labelStyle]}
      >
        {label}
      </BaseText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  enabled: { opacity: 1 },
  disabled: { opacity: 0.5 },
})
