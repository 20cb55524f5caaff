import { View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { FAINT_WHITE } from './cameraStyles'

type Action = { testID: string; label: TextKey; disabled?: boolean; onPress: () => void }

/** The two buttons below a picture: discard it or use it. */
export function PictureActions({ drop, use }: { drop: Action; use: Action }) {
  const { primary } = useTheme()
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.actions, { paddingBottom: bottom + 16 }]}>
      <ActionButton {...drop} style={styles.drop} />
      <ActionButton {...use} style={{ backgroundColor: primary }} />
    </View>
  )
}

const ActionButton = ({ label, style, ...rest }: Action & { style: ViewStyle }) => (
  <Touchable {...rest} style={[styles.action, style]}>
    <BaseText fontStyle="semi-bold" textColor={Colors.white_01} multilangKey={label} style={styles.label} />
  </Touchable>
)

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 120,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 24,
  },
  drop: { backgroundColor: FAINT_WHITE },
  label: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
})
