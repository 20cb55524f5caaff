import { View } from 'react-native'
import { Touchable, type TouchableProps } from '@/design-system/buttons/Touchable'

type Props = TouchableProps & { kind: 'checkbox' | 'radio' | 'switch'; isOn: boolean; onPress?: () => void }

/**
 * The pressable part of a check box, radio button or switch. With neither `onPress` nor `disabled` it is
 * hidden from screen readers, because the row around it announces the choice.
 */
export const ChoiceTarget = ({ kind, isOn, ...rest }: Props) =>
  rest.onPress || rest.disabled ? (
    <Touchable {...rest} focusable={Boolean(rest.onPress)} accessibilityRole={kind} aria-checked={isOn} />
  ) : (
    <View aria-hidden style={rest.style}>
      {rest.children}
    </View>
  )
