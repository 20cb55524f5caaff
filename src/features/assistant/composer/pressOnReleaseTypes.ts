import type { TouchableProps } from '@/design-system/buttons/Touchable'

export type PressOnRelease = (press: () => void) => Pick<TouchableProps, 'onPress' | 'onPressOut'>
