import { AnniversaryNotiIcon } from '@/design-system/icons/AnniversaryNotiIcon'
import { ApproveIcon } from '@/design-system/icons/ApproveIcon'
import { BirthdayNotiIcon } from '@/design-system/icons/BirthdayNotiIcon'
import { CancelNotiIcon } from '@/design-system/icons/CancelNotiIcon'
import { CloseFilledIcon } from '@/design-system/icons/CloseFilledIcon'
import { CommentNotiIcon } from '@/design-system/icons/CommentNotiIcon'
import { ConnectNotiIcon } from '@/design-system/icons/ConnectNotiIcon'
import { DelegateNotiIcon } from '@/design-system/icons/DelegateNotiIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { ExpenseNotiIcon } from '@/design-system/icons/ExpenseNotiIcon'
import { ExpiredNotiIcon } from '@/design-system/icons/ExpiredNotiIcon'
import { GroupNotiIcon } from '@/design-system/icons/GroupNotiIcon'
import { NotiBellIcon } from '@/design-system/icons/NotiBellIcon'
import { PinNotiIcon } from '@/design-system/icons/PinNotiIcon'
import { WarningRoundedIcon } from '@/design-system/icons/WarningRoundedIcon'
import { Colors } from '@/design-system/theme/tokens'
import { RenderEmojiSVG } from '@/features/feed/components'
import { forAll, ENotificationTemplate as T } from '../../model/ENotificationTemplate'

const SIZE = 18
const FACE = 12

// All other templates have the bell icon.
const icons = new Map<string, IconComponent>([
  ...forAll([T.COMMENT, T.mention], CommentNotiIcon),
  [T.PINHOTNEWS, PinNotiIcon],
  ...forAll(
    [T.TASKAPPROVE, T.PROCESS_SUCCESS, T.ExpenseApproverComplete, T.ExpenseFlowComplete],
    ApproveIcon,
  ),
  ...forAll([T.TASKREJECT, T.PROCESS_FAILED, T.ExpenseApproverReject], CloseFilledIcon),
  ...forAll([T.DELEGATED_PARCEL, T.ExpenseApproverDelegate, T.ExpenseOwnerDelegate], DelegateNotiIcon),
  ...forAll([T.Failed, T.ApprovalFailed], WarningRoundedIcon),
  [T.connection, ConnectNotiIcon],
  [T.changeRole, GroupNotiIcon],
  [T.ExpenseFlowCanceled, CancelNotiIcon],
  [T.ExpenseFlowExpired, ExpiredNotiIcon],
  ...forAll([T.ExpenseApproval, T.ExpenseStartFlow], ExpenseNotiIcon),
])

type Props = { templateId: string; reaction?: string; anniversary?: string }

/** The icon for the type of a notification. */
export function NotificationIcon({ templateId, reaction, anniversary }: Props) {
  if (templateId === T.LIKE)
    return <RenderEmojiSVG background emoji={reaction} size={FACE} padding={SIZE - FACE} />
  const Icon =
    templateId === T.anniversary
      ? anniversary === 'birthday'
        ? BirthdayNotiIcon
        : AnniversaryNotiIcon
      : (icons.get(templateId) ?? NotiBellIcon)
  return <Icon width={SIZE} fill={Icon === CloseFilledIcon ? Colors.red_01 : undefined} />
}
