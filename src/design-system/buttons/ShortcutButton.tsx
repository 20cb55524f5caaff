import { type ComponentType, memo } from 'react'
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { BaseText, type TextFontStyle } from '@/design-system/text/BaseText'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius } from '@/design-system/theme/tokens'
import { Touchable, type TouchableProps } from './Touchable'

export type ShortcutButtonProps = Pick<
  TouchableProps,
  'onPress' | 'disabled' | 'delayPressIn' | 'testID' | 'style'
> & {
  title?: string
  titleFontStyle?: TextFontStyle
  titleStyle?: StyleProp<TextStyle>
  numberOfLines?: number
  /** Drawn in place of the title. */
  TitleComponent?: ComponentType
  subTitle?: string
  subTitleStyle?: StyleProp<TextStyle>
  /** Drawn in place of the subtitle. */
  SubTitleComponent?: ComponentType
  Leading?: ComponentType
  Trailing?: ComponentType
  /** Handles presses on the trailing part. By default they count as presses on the row. */
  onPressTrailing?: () => void
  hasBorderBottom?: boolean
  /** For rows of a single-choice list: screen readers announce the row as a radio button. */
  isChosen?: boolean
  background?: string
  paddingHorizontal?: number
  paddingVertical?: number
  /** Style of the column with title and subtitle. */
  centralStyle?: StyleProp<ViewStyle>
}

const trailingReach = { left: 10 }

/** A full-width row with a title, a subtitle and a part at either end. */
export const ShortcutButton = memo(function ShortcutButton(props: ShortcutButtonProps) {
  const { Leading, Trailing, TitleComponent, SubTitleComponent, subTitle, onPressTrailing } = props
  const { background = Colors.grey_01, paddingHorizontal = 16, paddingVertical = 16, delayPressIn } = props
  const delay = delayPressIn == null ? undefined : { delayPressIn }
  const role = props.isChosen === undefined ? 'button' : 'radio'
  return (
    <Touchable
      onPress={props.onPress}
      disabled={props.disabled}
      testID={props.testID}
      {...delay}
      accessibilityRole={onPressTrailing ? 'none' : role}
      aria-checked={props.isChosen}
      style={[
        styles.row,
        { backgroundColor: background, paddingHorizontal, paddingVertical },
        props.hasBorderBottom && styles.border,
        props.style,
      ]}
    >
      {Leading ? (
        <View style={styles.leading}>
          <Leading />
        </View>
      ) : null}
      <View style={[styles.texts, props.centralStyle]}>
        {TitleComponent ? (
          <TitleComponent />
        ) : (
          <NameText
            variant="subtitle2"
            fontStyle={props.titleFontStyle}
            numberOfLines={props.numberOfLines}
            style={props.titleStyle}
          >
            {props.title ?? 'Default text'}
          </NameText>
        )}
        {SubTitleComponent ? <SubTitleComponent /> : null}
        {subTitle && !SubTitleComponent ? (
          <BaseText textColor={Colors.grey_05} style={props.subTitleStyle}>
            {subTitle}
          </BaseText>
        ) : null}
      </View>
      {Trailing && onPressTrailing ? (
        <Touchable onPress={onPressTrailing} hitSlop={trailingReach} {...delay} style={styles.trailing}>
          <Trailing />
        </Touchable>
      ) : null}
      {Trailing && !onPressTrailing ? (
        <View style={styles.trailing}>
          <Trailing />
        </View>
      ) : null}
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: Radius.S },
  border: { borderBottomColor: Colors.grey_10, borderBottomWidth: Platform.OS === 'ios' ? 0.3 : 0.6 },
  leading: { marginRight: 11 },
  texts: { flex: 1, alignItems: 'flex-start', overflow: 'hidden' },
  trailing: { marginLeft: 12 },
})
