import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { CopyIcon } from '@/design-system/icons/CopyIcon'
import { SectionInfo } from '@/design-system/layout/SectionInfo'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { FlatList } from '@/design-system/lists/FlatList'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'
import type { CatalogueEntry } from '../types'

const CONTENT = 'Content of the section'

const record = {
  title: 'Current position',
  data: [
    { title: 'Title', content: 'Senior engineer' },
    { title: 'Line manager', content: 'Nguyen Thi Thu Trang', onPress: () => {} },
    { title: 'Phone', content: '+84 28 1234 5678', suffixIcon: <CopyIcon width={20} /> },
  ],
  relatedData: [{ title: 'Contract', content: 'Signed on 1 March' }],
}

export const entries: CatalogueEntry[] = [
  {
    name: 'Section with a long title',
    render: () => (
      <SectionWithSeeAll title="People who work in the same department as you">
        <BaseText variant="body1">{CONTENT}</BaseText>
      </SectionWithSeeAll>
    ),
  },
  { name: 'Information', render: () => <SectionInfo dataInfo={record} /> },
  {
    name: 'Pictures: shipped, missing, none',
    render: () => (
      <View style={styles.row}>
        <SmartImage source={images.imageNewDefault} imageStyle={styles.picture} resizeMode="contain" />
        <SmartImage source={{ uri: '/no-such-picture.png' }} imageStyle={styles.picture} />
        <SmartImage source={{ uri: '' }} imageStyle={styles.picture} />
      </View>
    ),
  },
  {
    name: 'Sideways list, and an empty one',
    render: () => (
      <View>
        <FlatList
          horizontal
          data={['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven']}
          renderItem={({ item }) => (
            <View style={styles.card}>
              <BaseText>{item}</BaseText>
            </View>
          )}
        />
        <FlatList horizontal data={[]} renderItem={() => null} />
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  picture: { width: 90, height: 90, borderRadius: 8, backgroundColor: Colors.grey_01 },
  card: { width: 100, height: 60, padding: 8, backgroundColor: Colors.grey_01 },
})
