import { RemoveAvatarIcon } from '@/design-system/icons/RemoveAvatarIcon'
import { UploadAvatarIcon } from '@/design-system/icons/UploadAvatarIcon'
import { ActionRows } from '@/overlays/sheets/ActionRows'
import type { PictureKind } from '../api/UserFeaturesApi_V1'

export type CoverAndAvatarSheetProps = {
  type: PictureKind
  onEdit: (kind: PictureKind) => void
  onRemove?: (kind: PictureKind) => void
}

const editLabels = { Avatar: 'profile.editAvatar', Cover: 'profile.editCover' } as const

/** The actions for the user's own avatar or cover photo. */
export const CoverAndAvatarSheet = ({ type, onEdit, onRemove }: CoverAndAvatarSheetProps) => (
  <ActionRows
    wait={0}
    rows={[
      { Icon: UploadAvatarIcon, label: editLabels[type], onPress: () => onEdit(type) },
      { Icon: RemoveAvatarIcon, label: 'profile.removePhoto', onPress: () => onRemove?.(type) },
    ]}
  />
)
