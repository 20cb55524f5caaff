import { LegendList } from '@legendapp/list/react-native'
import { scrollsToTop } from './scrollsToTop'
import type { VirtualList as VirtualListType } from './virtualListTypes'

const List = LegendList as VirtualListType

export const VirtualList: VirtualListType = (props) => <List scrollsToTop={scrollsToTop} {...props} />
