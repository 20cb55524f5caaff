import { type IObservableValue, observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { View } from 'react-native'
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import type { SharedValue } from 'react-native-reanimated'
import { Touchable } from '@/design-system/buttons/Touchable'
import { unreachable } from '@/design-system/layout/TabView'
import { StyleSheet } from '@/design-system/theme/styles'
import { closePrevOpened } from './swipedRows'

type Props = {
  /** What lies behind the right end; it is told how far the row is open, from 0 to 1. */
  renderRightActions: (progress: SharedValue<number>) => ReactNode
  /** Default true. */
  swipeable?: boolean
  /** Without it, and without a long press, the row takes no presses. */
  onPress?: () => void
  onLongPress?: () => void
  children: ReactNode
}

type ActionsProps = { isOpen: IObservableValue<boolean>; children: ReactNode }

const Actions = observer(({ isOpen, children }: ActionsProps) => (
  <View style={styles.actions} {...(isOpen.get() ? undefined : unreachable)}>
    {children}
  </View>
))

const PRESS_FOLLOWS_MS = 50

/**
 * A row that is pulled to the left for what can be done with it; the one that was open before closes. In a browser its
 * screen brings the root of the gestures.
 */
export function Swipeable({ renderRightActions, swipeable = true, onPress, onLongPress, children }: Props) {
  const row = useRef<SwipeableMethods>(null)
  // Observed by the actions alone: the row itself is not drawn anew while it moves.
  const [isOpen] = useState(() => observable.box(false))

  // A mouse that lets go over the row it has pulled has pressed it as well.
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
