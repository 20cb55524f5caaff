import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TaskRecord } from '../../model/TaskRecord'
import { TileText } from '../tiles/TileText'

/** The category and subcategory of a parcel. */
export const CategoryBox = ({ Category, Subcategory }: Pick<TaskRecord, 'Category' | 'Subcategory'>) => (
  <View>
    <TileText txTitle="work.category" />
    <BaseText numberOfLines={1} style={styles.box}>
      {`${Category?.Value ?? ''} / `}
      <BaseText style={styles.sub}>{Subcategory?.Value ?? ''}</BaseText>
    </BaseText>
  </View>
)

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.XS,
    backgroundColor: AppTheme.neutral_2,
    color: AppTheme.neutral_7,
  },
  sub: { color: AppTheme.neutral_11 },
})
