import { isValidElement, type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import type { VirtualList as VirtualListType } from './virtualListTypes'

// The list engine is heavy and the first page does without it. It is asked for as soon as a screen with a list is
// read, and from then on every list draws at once.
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
loadList().catch(() => undefined) // asked for again by the first list, which says so when it fails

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

/** Header and placeholders until the list is there. On a covered screen nobody sees them: there the list draws them, once. */
const WaitingList: VirtualListType = ({ data, ListEmptyComponent, ListHeaderComponent, ...props }) => {
  const place = useRef<View>(null)
  const [isSeen, setIsSeen] = useState(false)
  // Before the page is painted.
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
