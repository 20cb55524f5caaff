import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EyeIcon } from '@/design-system/icons/EyeIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { openUrl } from '@/platform/open-url'

export type FileViewerSheetProps = { selectedFileUrl?: string }

/** The actions for a file of an event. */
export function FileViewerSheet({ selectedFileUrl = '' }: FileViewerSheetProps) {
  const { bottom } = useCustomInset()
  const view = () => {
    if (selectedFileUrl) openUrl(selectedFileUrl).catch(() => undefined)
    hideBottomSheet()
  }
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + Spacing.L }]}>
      <Touchable style={styles.option} onPress={view}>
        <View style={styles.disc}>
          <EyeIcon width={20} color={Colors.black_03} />
        </View>
        <BaseText variant="subtitle2" fontStyle="medium" multilangKey="general.view" />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: Spacing.L, paddingTop: Spacing.XXL },
  option: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: Colors.grey_01,
  },
})
