import type { ComponentType, Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

/** A page that scrolls and is loaded again by pulling it down. */
export type RefreshScrollView = ComponentType<
  Omit<ScrollViewProps, 'refreshControl'> & {
    ref?: Ref<ScrollView>
    refreshing: boolean
    onRefresh: () => void
  }
>
