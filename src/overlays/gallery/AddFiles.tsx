import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ImageAttachment } from '@/design-system/icons/ImageAttachment'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

type Props = { onPress: () => void }

/** First cell of the grid on devices that do not let the app read the whole photo library. */
export const AddFilesCell = ({ onPress }: Props) => (
  <Touchable
    accessibilityLabel={translate('general.chooseImage')}
    testID="gallery-add"
    style={styles.cell}
    onPress={onPress}
  >
    <PlusIcon width={32} color={useTheme().primary} />
  </Touchable>
)

/** Shown in place of the grid until the user has added files. */
export const AddFirstFiles = ({ onPress }: Props) => (
  <View style={styles.root}>
    <ImageAttachment width={56} />
    <View style={styles.button}>
      <Button multilangLabel="general.chooseImage" testID="gallery-add" onPress={onPress} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    aspectRatio: 1,
    backgroundColor: Colors.grey_15,
  },
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.XXL },
  button: { flexDirection: 'row', width: 200 },
})
