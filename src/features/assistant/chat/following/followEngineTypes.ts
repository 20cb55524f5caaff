import type { Ref } from 'react'
import type { View } from 'react-native'
import type { VirtualListProps } from '@/design-system/lists/virtualListTypes'
import type { StreamFollow } from '../../answer/StreamFollowContext'
import type { ScrollTo } from './followRules'

export type FollowHeights = {
  onContentHeight: (height: number) => void
  onViewportHeight: (height: number) => void
}

export type FollowEngine = {
  /** For the rows of the list. */
  stream: StreamFollow
  /** Connects a list; they stay the same between draws. */
  listProps: Partial<
    Pick<VirtualListProps<any>, 'ref' | 'renderScrollComponent' | 'onContentSizeChange' | 'onLayout'>
  >
  /** Of the first view in the list's header: it stands where the content begins. */
  contentTopMarkerRef: Ref<View>
  /** The reader is away from the end, or from the line up to which an answer is uncovered. */
  isAwayFromEnd: boolean
  scrollTo: ScrollTo
  startFollowing: () => void
  /** Stay at the end while the content grows, until the list is touched. */
  pinToEnd: (isAnimated: boolean) => void
  returnToEnd: () => void
}

export type UseFollowEngine = (heights: FollowHeights) => FollowEngine
