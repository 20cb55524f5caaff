import { isValidElement, type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import type { VirtualList as VirtualListType } from './virtualListTypes'

// `LegendList` is large, and the first screen does not need it. It starts to load together with the code of
// the first screen that has a list. Once it has loaded, every list renders at once.
let List: VirtualListType | undefined
let loading: Promise<void> | undefined

function loadList() {
  loading ??= import('./BrowserList').then(
    ({ BrowserList }) => {
      List = BrowserList
    },
    (error) => {
      loading = undefined
      throw error
    },
  )
  return loading
}
loadList().catch(() => undefined) // the first list tries again, and throws if that fails too

export const VirtualList: VirtualListType = (props) => {
  const [failure, setFailure] = useState<{ error: unknown }>()
  const [, setIsLoaded] = useState(!!List)
  useEffect(() => {
    if (List) return setIsLoaded(true)
    loadList().then(
      () => setIsLoaded(true),
      (error) => setFailure({ error }),
    )
  }, [])

  if (failure) throw failure.error
  if (List) return <List {...props} />
  return <WaitingList {...props} />
}

/**
 * Shows the header and the skeleton until the list's code has loaded. Renders neither on a covered screen,
 * where nobody would see them.
 */
const WaitingList: VirtualListType = ({ data, ListEmptyComponent, ListHeaderComponent, ...props }) => {
  const place = useRef<View>(null)
  const [isSeen, setIsSeen] = useState(false)
  // A layout effect, so that the first paint already shows the content.
  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement | null
    setIsSeen(element?.getClientRects?.().length !== 0)
  }, [])
  return (
    <View ref={place} style={[!props.horizontal && styles.waiting, props.style]}>
      {isSeen ? (
        <View style={props.contentContainerStyle}>
          {isValidElement(ListHeaderComponent) ? ListHeaderComponent : null}
          {data.length ? null : (ListEmptyComponent as ReactElement | undefined)}
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ waiting: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } })
