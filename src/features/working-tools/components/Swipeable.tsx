import { type IObservableValue, observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { View } from 'react-native'
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import type { SharedValue } from 'react-native-reanimated'
import { Touchable } from '@/design-system/buttons/Touchable'
import { StyleSheet } from '@/design-system/theme/styles'
import { closePrevOpened } from './swipedRows'

type Props = {
  /** Renders the actions at the right end. `progress` is how far the row is open, from 0 to 1. */
  renderRightActions: (progress: SharedValue<number>) => ReactNode
  /** Default true. */
  swipeable?: boolean
  /** Without `onPress` and `onLongPress`, the row is not pressable. */
  onPress?: () => void
  onLongPress?: () => void
  children: ReactNode
}

type ActionsProps = { isOpen: IObservableValue<boolean>; children: ReactNode }

const Actions = observer(({ isOpen, children }: ActionsProps) => {
  const isHidden = !isOpen.get()
  const reach = { inert: isHidden, 'aria-hidden': isHidden }
  return (
    <View style={styles.actions} {...reach}>
      {children}
    </View>
  )
})

const PRESS_FOLLOWS_MS = 50

/**
 * A row that shows actions when it is swiped to the left. Opening a row closes the one that was open before.
 * In browsers, the screen needs a `GestureHandlerRootView`.
 */
export function Swipeable({ renderRightActions, swipeable = true, onPress, onLongPress, children }: Props) {
  const row = useRef<SwipeableMethods>(null)
  // Observed by the actions only, so that the row does not re-render while it moves.
  const [isOpen] = useState(() => observable.box(false))

  // With a mouse, a drag that ends on the row also triggers a press, which must be ignored.
  const isPulled = useRef(false)
  const pull = () => {
    isPulled.current = true
  }
  const letGo = (isOpening: boolean) => {
    runInAction(() => isOpen.set(isOpening))
    setTimeout(() => {
      isPulled.current = false
    }, PRESS_FOLLOWS_MS)
  }
  const unlessPulled = (act?: () => void) => act && (() => void (isPulled.current || act()))

  return (
    <ReanimatedSwipeable
      ref={row}
      enabled={swipeable}
      overshootFriction={4}
      overshootLeft={false}
      renderRightActions={(progress) => <Actions isOpen={isOpen}>{renderRightActions(progress)}</Actions>}
      onSwipeableOpenStartDrag={() => {
        pull()
        closePrevOpened(row.current)
      }}
      onSwipeableCloseStartDrag={pull}
      onSwipeableWillOpen={() => letGo(true)}
      onSwipeableWillClose={() => letGo(false)}
    >
      {onPress || onLongPress ? (
        <Touchable
          accessibilityRole={onPress ? 'button' : 'none'}
          onPress={unlessPulled(onPress)}
          onLongPress={unlessPulled(onLongPress)}
        >
          {children}
        </Touchable>
      ) : (
        children
      )}
    </ReanimatedSwipeable>
  )
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row' } })
