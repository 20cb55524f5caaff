import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { RemoveAvatarIcon } from '@/design-system/icons/RemoveAvatarIcon'
import { UploadAvatarIcon } from '@/design-system/icons/UploadAvatarIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import type { PictureKind } from '../api/UserFeaturesApi_V1'

export type CoverAndAvatarSheetProps = {
  type: PictureKind
  onEdit: (kind: PictureKind) => void
  onRemove?: (kind: PictureKind) => void
}

const editLabels = { Avatar: 'profile.editAvatar', Cover: 'profile.editCover' } as const

/** What can be done with the own profile photo or cover. */
export function CoverAndAvatarSheet({ type, onEdit, onRemove }: CoverAndAvatarSheetProps) {
  const { bottom } = useCustomInset()
  const options = [
    { Icon: UploadAvatarIcon, label: editLabels[type], act: onEdit },
    { Icon: RemoveAvatarIcon, label: 'profile.removePhoto', act: onRemove },
  ] as const
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + Spacing.L }]}>
      {options.map(({ Icon, label, act }) => (
        <Touchable
          key={label}
          hitSlop={8}
          style={styles.option}
          onPress={() => {
            hideBottomSheet()
            act?.(type)
          }}
        >
          <Icon />
          <BaseText variant="subtitle2" fontStyle="medium" multilangKey={label} />
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: {
    gap: 20,
    padding: Spacing.L,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.white_01,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
})
