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
  /** The context value for the rows of the list. */
  stream: StreamFollow
  /** Connects the list to the engine. These props stay the same between renders. */
  listProps: Partial<
    Pick<
      VirtualListProps<any>,
      'ref' | 'renderScrollComponent' | 'onContentSizeChange' | 'onLayout' | 'onMomentumScrollEnd'
    >
  >
  /** The ref of the first view in the list's header, which marks the top of the content. */
  contentTopMarkerRef: Ref<View>
  /** The user has scrolled away from the end, or from the revealed edge of a running answer. */
  isAwayFromEnd: boolean
  scrollTo: ScrollTo
  startFollowing: () => void
  /** Keeps the list at its end while the content grows, until the user touches the list. */
  pinToEnd: (isAnimated: boolean) => void
  returnToEnd: () => void
}

export type UseFollowEngine = (heights: FollowHeights) => FollowEngine
