import { View } from 'react-native'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import type { Category as Folder } from '../../model/CategoryPage'
import { Category } from '../Category'

type Props = { subCategories: Folder[]; sectionName?: string }

const PER_ROW = 3

/** The subfolders of a folder. Each opens with `push`, so that going back leads to the parent folder. */
export function SubCategoryList({ subCategories, sectionName }: Props) {
  const lang = useLanguage() as AppLanguageCode
  return (
    <View style={styles.block}>
      {sectionName ? (
        <NameText variant="subtitle1" fontStyle="medium">
          {sectionName}
        </NameText>
      ) : null}
      <View style={styles.tiles}>
        {subCategories.map(({ id, icon, name }) => (
          <Category
            key={id}
            title={name[lang]}
            icon={icon}
            style={styles.tile}
            onPress={() => push('categoryDetail', { id })}
          />
        ))}
        {/* An empty tile fills a last row of two, which would otherwise be pushed to both ends. */}
        {subCategories.length % PER_ROW === 2 ? <View style={styles.tile} /> : null}
      </View>
    </View>
  )
}

const SIDE = Math.floor((deviceWidth - 64) / PER_ROW)

const styles = StyleSheet.create({
  block: { gap: Spacing.XS, padding: Spacing.L, backgroundColor: Colors.white_01 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: Spacing.L },
  tile: { width: SIDE, height: SIDE },
})
