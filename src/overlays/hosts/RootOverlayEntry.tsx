import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { runAfterInteractions } from '@/platform/interactions'
import type { RootOverlay, RootOverlayHost } from './types'

/** A bar at the bottom, over all screens, such as the actions for selected list items. */
export function RootOverlayEntry({ ref }: { ref: Ref<RootOverlayHost> }) {
  const [entry, setEntry] = useState<RootOverlay>()
  const height = useRef(0)

  const tellHeight = useCallback((next: number) => {
    height.current = next
    MyEventEmitter.emit('heightOverlayChange', { height: next })
  }, [])

  useImperativeHandle(ref, () => {
    let latest: RootOverlay | undefined
    return {
      show(next) {
        latest = { ...next }
        setEntry(latest)
      },
      hide() {
        const hidden = latest
        // Keep an entry that was shown in the meantime.
        runAfterInteractions(() => setEntry((now) => (now === hidden ? undefined : now)))
      },
      get height() {
        return height.current
      },
    }
  }, [])

  const isEmpty = !entry
  useEffect(() => {
    if (isEmpty) tellHeight(0)
  }, [isEmpty, tellHeight])

  if (!entry) return null
  const Bar = entry.component
  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => tellHeight(nativeEvent.layout.height)}>
      <Bar />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0 },
})
