import { View } from 'react-native'
import { Touchable, type TouchableProps } from '@/design-system/buttons/Touchable'

type Props = TouchableProps & { kind: 'checkbox' | 'radio' | 'switch'; isOn: boolean; onPress?: () => void }

/** What a checkable control is pressed by. Without `onPress` it is the mark of a row that says by itself what is chosen. */
export const ChoiceTarget = ({ kind, isOn, ...rest }: Props) =>
  rest.onPress || rest.disabled ? (
    <Touchable {...rest} focusable={Boolean(rest.onPress)} accessibilityRole={kind} aria-checked={isOn} />
  ) : (
    <View aria-hidden style={rest.style}>
      {rest.children}
    </View>
  )
