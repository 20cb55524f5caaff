import { LegendList } from '@legendapp/list/react-native'
import type { ComponentType } from 'react'
import { withTheme } from '@/design-system/theme/styles'
import type { VirtualList as VirtualListType } from './virtualListTypes'

const ThemedList = withTheme(LegendList) as ComponentType<any>

export const VirtualList: VirtualListType = (props) => <ThemedList {...props} />
