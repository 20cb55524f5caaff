import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { RequiredStar } from './RequiredStar'

export type FormSelectionProps = {
  title?: string
  isRequired?: boolean
  /** The current choice; empty while there is none. */
  name?: string
  placeHolder?: string
  /** A second line under the choice. */
  desc?: string
  disabled?: boolean
  /** The choices are loading. */
  isLoading?: boolean
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** Form field that looks like a drop-down. The form opens the choices itself in `onPress`. */
export const FormSelection = memo(function FormSelection(props: FormSelectionProps) {
  const { title, name, placeHolder, desc, disabled = false, isLoading = false } = props
  return (
    <View style={props.containerStyle}>
      <BaseText variant="subtitle2" fontStyle="semi-bold">
        {title}
        {props.isRequired ? <RequiredStar /> : null}
      </BaseText>
      <Touchable
        disabled={disabled}
        aria-busy={isLoading}
        accessibilityLabel={[title, name || placeHolder, desc].filter(Boolean).join(', ')}
        style={styles.box}
        onPress={props.onPress}
      >
        {isLoading ? (
          <BaseSkeleton borderRadius={17} width={deviceWidth * 0.8} style={styles.skeleton} />
        ) : (
          <>
            <View style={styles.choice}>
              <BaseText
                variant="subtitle1"
                numberOfLines={2}
                textColor={name && !disabled ? Colors.text : Colors.grey_05}
              >
                {name || placeHolder}
              </BaseText>
              {desc ? (
                <BaseText numberOfLines={2} textColor={Colors.grey_05}>
                  {desc}
                </BaseText>
              ) : null}
            </View>
            <ArrowDropDown width={10} height={8} color={disabled ? Colors.grey_10 : Colors.grey_05} />
          </>
        )}
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.XS,
    // The skeleton and a one-line choice have the same height.
    minHeight: 40,
    marginTop: Spacing.XS,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
  },
  skeleton: { maxWidth: '100%' },
  choice: { flex: 1 },
})
