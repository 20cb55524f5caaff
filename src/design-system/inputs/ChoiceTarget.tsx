import { Touchable, type TouchableProps } from '@/design-system/buttons/Touchable'

type Props = TouchableProps & { kind: 'checkbox' | 'radio' | 'switch'; isOn: boolean; onPress?: () => void }

/** What a checkable control is pressed by. Without `onPress` it is the mark of a row, which takes the focus itself. */
export const ChoiceTarget = ({ kind, isOn, ...rest }: Props) => (
  <Touchable {...rest} focusable={Boolean(rest.onPress)} accessibilityRole={kind} aria-checked={isOn} />
)
