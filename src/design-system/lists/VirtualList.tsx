import { isValidElement, type ReactElement, useEffect, useState } from 'react'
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
  const { data, ListEmptyComponent: empty, ListHeaderComponent: header } = props
  return (
    <View style={[!props.horizontal && styles.waiting, props.style]}>
      <View style={props.contentContainerStyle}>
        {isValidElement(header) ? header : null}
        {data.length ? null : (empty as ReactElement | undefined)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ waiting: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } })
