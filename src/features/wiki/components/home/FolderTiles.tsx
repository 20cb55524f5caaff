import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { navigate } from '@/foundation/navigation/navigationService'
import type { Category as Folder } from '../../model/CategoryPage'
import { Category } from '../Category'

const ROOM = deviceWidth - Spacing.L
const SIDE = (0.85 * ROOM) / 3
/** Smaller on very narrow phones, so that three tiles still fit in a row. */
const GAP = Math.min((ROOM - 3 * SIDE) / 3, Math.floor((deviceWidth - 2 * Spacing.L - 3 * SIDE) / 2))

/** The folders of a wiki type as tiles. */
export const FolderTiles = ({ folders, lang }: { folders: readonly Folder[]; lang: AppLanguageCode }) => (
  <View style={styles.tiles}>
    {folders.map(({ id, name, icon }) => (
      <Category
        key={id}
        title={name[lang]}
        icon={icon}
        style={styles.tile}
        onPress={() => navigate('categoryDetail', { id })}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: Spacing.L },
  tile: { width: SIDE, height: SIDE },
})
