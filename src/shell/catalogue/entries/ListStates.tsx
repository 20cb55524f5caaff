import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList, type FlatListProps } from '@/design-system/lists/FlatList'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

type Props = Partial<FlatListProps<string>>

const HEADER = 'Header of the list'
const header = (
  <View style={{ padding: 16, backgroundColor: Colors.orange_10 }}>
    <BaseText variant="body1">{HEADER}</BaseText>
  </View>
)

const states: Record<string, Props> = {
  'First page loads': {
    isLoading: true,
    ListSkeletonComponent: <Skeleton.List amount={3} template={<Skeleton.Feed />} />,
  },
  Empty: { onRefresh: () => {} },
  'Empty search': { emptyContentType: 'search-result' },
  'No events': { emptyContentType: 'event-home-result' },
  'Next page loads': { data: ['One', 'Two'], isLoading: true, hasNextPage: true },
  'End of the list, refreshing': {
    data: ['One', 'Two'],
    listEndIndicatorVisible: true,
    refreshing: true,
    onRefresh: () => {},
  },
  'Two columns': { data: ['One', 'Two', 'Three'], numColumns: 2, separatorSize: 'none' },
}

export const entries: CatalogueEntry[] = Object.entries(states).map(([name, state]) => ({
  name,
  render: () => (
    <View style={styles.window}>
      <FlatList
        data={[]}
        ListHeaderComponent={header}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <BaseText variant="body1">{item}</BaseText>
          </View>
        )}
        contentContainerStyle={styles.content}
        {...state}
      />
    </View>
  ),
}))

const styles = StyleSheet.create({
  window: { height: 400, borderWidth: 1, borderColor: Colors.border },
  content: { paddingHorizontal: 8 },
  row: { padding: 16 },
})
