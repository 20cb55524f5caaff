import type { ComponentType } from 'react'
import type { ScrollViewProps } from 'react-native'

/** A page that scrolls and is loaded again by pulling it down. */
export type RefreshScrollView = ComponentType<
  Omit<ScrollViewProps, 'refreshControl'> & { refreshing: boolean; onRefresh: () => void }
>
