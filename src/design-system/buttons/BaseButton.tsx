import type { ComponentType } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { BaseText } from '@/design-system/text/BaseText'
import { type MultilangOptions, translate } from '@/design-system/text/translate'
import { BASE_HEIGHT, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { Touchable, type TouchableProps } from './Touchable'

export type BaseButtonProps = Pick<
  TouchableProps,
  'onPress' | 'onLongPress' | 'hitSlop' | 'testID' | 'delayPressIn'
> & {
  label?: string
  /** Wins over `label`. */
  multilangLabel?: TextKey
  multiLangOptions?: MultilangOptions
  labelStyle?: StyleProp<TextStyle>
  /** White, with border and label in one colour. */
  outline?: boolean
  /** The company's colour when not given. */
  outlineColor?: string
  /** As wide as its content, in place of filling its parent. */
  wrapContent?: boolean
  disabled?: boolean
  /** Shows the loading animation and refuses presses. */
  isLoading?: boolean
  /** Colour of the loading animation. Defaults to white, or to the outline colour of an outlined button. */
  busyColor?: string
  Leading?: ComponentType
  Trailing?: ComponentType
  style?: StyleProp<ViewStyle>
}

function BusyMark({ outline, outlineColor, busyColor }: BaseButtonProps) {
  const { primary } = useTheme()
  const color = busyColor ?? (outline ? (outlineColor ?? primary) : Colors.white_01)
  return (
    <LottieView
      source={lotties.loading}
      style={styles.busy}
      colorFilters={[{ keypath: 'Pre-comp 1', color }]}
    />
  )
}

export function BaseButton(props: BaseButtonProps) {
  const { primary } = useTheme()
  const { label, multilangLabel, multiLangOptions, outline, outlineColor, disabled, isLoading } = props
  const { onPress, onLongPress, hitSlop, testID, delayPressIn, Leading, Trailing } = props
  const name = multilangLabel ? translate(multilangLabel, multiLangOptions) : label
  return (
    <Touchable
      onPress={onPress}
      onLongPress={onLongPress}
      hitSlop={hitSlop}
      testID={testID}
      {...(delayPressIn != null && { delayPressIn })}
      disabled={Boolean(disabled || isLoading)}
      aria-busy={isLoading}
      accessibilityLabel={isLoading ? name : undefined}
      style={[
        styles.box,
        outline ? [styles.outline, { borderColor: primary }] : { backgroundColor: primary },
        outline && outlineColor ? { borderColor: outlineColor } : undefined,
        props.wrapContent ? styles.wrap : styles.fill,
        disabled ? styles.disabled : styles.enabled,
        props.style,
      ]}
    >
      <View style={styles.row}>
        {isLoading ? (
          <BusyMark {...props} />
        ) : (
          <>
            {Leading ? (
              <View style={styles.leading}>
                <Leading />
              </View>
            ) : null}
            <BaseText
              variant="subtitle2"
              fontStyle="medium"
              textColor={outline ? outlineColor : Colors.white_01}
              multilangKey={multilangLabel}
              multilangOptions={multiLangOptions}
              style={[
                styles.label,
                outline && !outlineColor ? { color: primary } : undefined,
                props.labelStyle,
              ]}
            >
              {label}
            </BaseText>
            {Trailing ? (
              <View style={styles.trailing}>
                <Trailing />
              </View>
            ) : null}
          </>
        )}
      </View>
    </Touchable>
  )
}

const busySize = responsiveWidth(65)

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    borderRadius: Radius.S,
    minHeight: BASE_HEIGHT,
    maxHeight: BASE_HEIGHT,
  },
  outline: { backgroundColor: Colors.white_01, borderWidth: 1 },
  // Lets a long label wrap beside the icons.
  label: { flexShrink: 1, textAlign: 'center' },
  fill: { flex: 1, paddingHorizontal: Spacing.XXS },
  // Not aligned by the baseline, which would put buttons with and without an icon at different heights.
  wrap: { flexGrow: 0, alignSelf: 'flex-start', paddingHorizontal: Spacing.L },
  enabled: { opacity: 1 },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  leading: { justifyContent: 'center', marginRight: Spacing.S },
  trailing: { justifyContent: 'center', marginLeft: Spacing.S },
  // The margins cancel the animation's height, so that a low button does not grow while loading.
  busy: { width: busySize, height: busySize, marginVertical: -busySize / 2 },
})
