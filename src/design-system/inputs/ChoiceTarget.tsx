import { Touchable, type TouchableProps } from '@/design-system/buttons/Touchable'

type Props = TouchableProps & { kind: 'checkbox' | 'radio' | 'switch'; isOn: boolean; onPress?: () => void }

/** What a checkable control is pressed by. */
export const ChoiceTarget = ({ kind, isOn, ...rest }: Props) => (
  <Touchable {...rest} accessibilityRole={kind} aria-checked={isOn} />
)
