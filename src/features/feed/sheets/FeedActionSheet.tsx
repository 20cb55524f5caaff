import { View } from 'react-native'
import { DeleteIcon } from '@/design-system/icons/DeleteIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { PinIcon } from '@/design-system/icons/PinIcon'
import { UnpinIcon } from '@/design-system/icons/UnpinIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { FeedOtherActions } from '@/foundation/constants/AppConstants'
import type { TextKey } from '@/i18n/textKeys'
import { ActionRows } from '@/overlays/sheets/ActionRows'
import type { GroupRoleId } from '../model/FeedItem'

type Action = (typeof FeedOtherActions)[number]

export type FeedActionSheetProps = {
  onSelectedAction: (action: Action) => void
  groupUserRole: GroupRoleId
  hasPinned: boolean
  isOwnerFeed: boolean
  isUserWall: boolean
  /** Hides the note that posts cannot be edited. */
  isCanEdit?: boolean
}

const canPin = ({ groupUserRole, isUserWall }: FeedActionSheetProps) =>
  groupUserRole === 'ADMIN' && !isUserWall

type Entry = { Icon: IconComponent; label: TextKey; isOffered: (props: FeedActionSheetProps) => boolean }
const entries: Record<Action, Entry> = {
  Pin: { Icon: PinIcon, label: 'orvex.post.pin', isOffered: (props) => canPin(props) && !props.hasPinned },
  Unpin: {
    Icon: UnpinIcon,
    label: 'orvex.post.unpin',
    isOffered: (props) => canPin(props) && props.hasPinned,
  },
  Delete: { Icon: DeleteIcon, label: 'orvex.post.delete', isOffered: () => true },
}

// The time until the sheet has closed. An action may open another dialog only after that.
const SHEET_GONE_MS = 800

/** The actions for a post. */
export const FeedActionSheet = (props: FeedActionSheetProps) => (
  <ActionRows
    wait={SHEET_GONE_MS}
    rows={FeedOtherActions.filter((action) => entries[action].isOffered(props)).map((action) => ({
      Icon: entries[action].Icon,
      label: entries[action].label,
      onPress: () => props.onSelectedAction(action),
    }))}
    footer={
      props.isOwnerFeed && !props.isCanEdit ? (
        <View style={styles.note}>
          <BaseText
            variant="body1"
            fontStyle="medium"
            textColor={Colors.placeholder}
            multilangKey="orvex.post.messageCannotEditPost"
          />
        </View>
      ) : null
    }
  />
)

const styles = StyleSheet.create({
  note: {
    marginHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
    borderTopWidth: 0.5,
    borderTopColor: Colors.border,
  },
})
