import { memo } from 'react'
import { IconArrowUp } from '@/design-system/icons/IconArrowUp'
import { IconCircleStop } from '@/design-system/icons/IconCircleStop'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { Touchable, type TouchableProps } from './Touchable'
import { TransitionView } from './TransitionView'
import { smallReach } from './thumbButton'

export type SendChatAIBoxButtonProps = Omit<TouchableProps, 'children'> & {
  /** The assistant is answering: a press stops the answer, even if `disabled` is true. */
  isLoading?: boolean
}

const SIZE = responsiveWidth(36)
const icon = { width: responsiveWidth(16), height: responsiveWidth(16), color: Colors.white_01 }

/** Sends a question to the assistant, or stops its answer. */
export const SendChatAIBoxButton = memo(function SendChatAIBoxButton({
  disabled,
  isLoading,
  ...rest
}: SendChatAIBoxButtonProps) {
  const { primary } = useTheme()
  const Icon = isLoading ? IconCircleStop : IconArrowUp
  return (
    <Touchable
      hitSlop={smallReach}
      accessibilityLabel={translate(isLoading ? 'general.spoken.stop' : 'general.send')}
      {...rest}
      disabled={disabled && !isLoading}
    >
      <TransitionView style={[styles.box, { backgroundColor: disabled ? Colors.grey_14 : primary }]}>
        <Icon {...icon} />
      </TransitionView>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  box: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    transitionProperty: 'all',
    transitionDuration: '200ms',
  },
})
