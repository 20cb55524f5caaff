import { View } from 'react-native'
import { DotsLoading } from '@/design-system/feedback/DotsLoading'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

export const entries: CatalogueEntry[] = [
  {
    name: 'Spinner',
    render: () => (
      <View style={styles.row}>
        <LoadingCustom />
        <LoadingCustom size={20} />
        <LoadingCustom size={20} tintColor={Colors.blue_01} />
      </View>
    ),
  },
  {
    name: 'Dots',
    render: () => (
      <View style={styles.row}>
        <DotsLoading />
        <DotsLoading size={8} duration={600} spacing={4} />
      </View>
    ),
  },
  {
    name: 'Block, square corners, flat',
    render: () => (
      <View style={styles.column}>
        <Skeleton width={300} />
        <Skeleton width={300} height={40} borderRadius={0} />
        <Skeleton width={300} height={40} isActive={false} />
      </View>
    ),
  },
  { name: 'Post', render: () => <Skeleton.Feed style={styles.wide} /> },
  { name: 'Task', render: () => <Skeleton.Task /> },
  {
    name: 'People',
    render: () => <Skeleton.List amount={3} template={<Skeleton.Overview isRoundedImage />} />,
  },
  { name: 'Information section', render: () => <Skeleton.InfoSection /> },
  {
    name: 'Event cards',
    render: () => [<Skeleton.EventCard key="1" />, <Skeleton.EventCardHomeSke key="2" />],
  },
  {
    name: 'Portal',
    render: () => <Skeleton.List horizontal amount={4} template={<Skeleton.Portal />} />,
  },
  { name: 'Benefit', render: () => <Skeleton.Benefit style={styles.wide} /> },
  { name: 'Comments', render: () => <Skeleton.UserComment /> },
  {
    name: 'Pictures',
    render: () => (
      <View style={styles.row}>
        {[1, 2, 3, 4].map((count) => (
          <Skeleton.GridImageSke key={count} numberOfImage={count} maxWidth={76} />
        ))}
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  column: { gap: 8 },
  wide: { marginHorizontal: -16 },
})
