import type { ComponentType, Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

/** A scroll view with pull-to-refresh. */
export type RefreshScrollView = ComponentType<
  Omit<ScrollViewProps, 'refreshControl'> & {
    ref?: Ref<ScrollView>
    refreshing: boolean
    onRefresh: () => void
  }
>
