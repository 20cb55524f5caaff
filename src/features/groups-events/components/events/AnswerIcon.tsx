import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import type { IconProps } from '@/design-system/icons/drawing/types'
import { MoreOptionIcon } from '@/design-system/icons/MoreOptionIcon'
import { QuestionMarkIcon } from '@/design-system/icons/QuestionMarkIcon'
import { useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { EventAttendee } from '../../model/EventDetail'

type Status = EventAttendee['status']

/** The colour that stands for an answer to an event. */
export function useAnswerColor(status: Status): string {
  const { primary } = useTheme()
  if (status === 'accepted') return primary
  if (status === 'tentativelyAccepted') return Colors.orange_06
  return status === 'declined' ? Colors.red_01 : Colors.grey_05
}

/** The icon of an answer to an event, or three dots if there is no answer. */
export function AnswerIcon({ status, ...look }: IconProps & { status: Status }) {
  const props = { color: useAnswerColor(status), ...look }
  if (status === 'accepted') return <CheckIcon {...props} />
  if (status === 'tentativelyAccepted') return <QuestionMarkIcon {...props} />
  return status === 'declined' ? <CloseOutlinedIcon {...props} /> : <MoreOptionIcon {...props} />
}
