import type { BaseButtonProps } from '@/design-system/buttons/BaseButton'
import { Button } from '@/design-system/buttons/Button'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { EventAttendee } from '../../../model/EventDetail'
import { AnswerIcon, useAnswerColor } from '../AnswerIcon'

type Props = {
  userStatus?: EventAttendee['status']
  eventType?: string
  /** For a host, the button invites people instead of answering. */
  isHost: boolean
  isLoading: boolean
  onPress: () => void
}

function labelOf({ userStatus, eventType, isHost }: Props): TextKey {
  if (isHost) return 'orvex.group.invite'
  if (userStatus === 'accepted') return 'orvex.events.accepted'
  if (userStatus === 'tentativelyAccepted') return 'orvex.events.maybe'
  // A declined group event can be joined again.
  return userStatus === 'declined' && eventType === 'PERSONAL' ? 'orvex.events.declined' : 'orvex.events.join'
}

type Status = Props['userStatus']
const Mark = ({ status }: { status: Status }) => <AnswerIcon status={status} width={FontSize.XLS} />
const Arrow = ({ status }: { status: Status }) => (
  <ArrowDropDown color={useAnswerColor(status)} height={FontSize.S} />
)

const MARKS = new Map<Status, Pick<BaseButtonProps, 'Leading' | 'Trailing'>>([
  ['accepted', { Leading: () => <Mark status="accepted" />, Trailing: () => <Arrow status="accepted" /> }],
  [
    'tentativelyAccepted',
    {
      Leading: () => <Mark status="tentativelyAccepted" />,
      Trailing: () => <Arrow status="tentativelyAccepted" />,
    },
  ],
  ['declined', { Leading: () => <Mark status="declined" />, Trailing: () => <Arrow status="declined" /> }],
])

/** The button that shows the user's answer to an event and changes it. */
export function JoinButton(props: Props) {
  const { userStatus, isLoading, onPress } = props
  const answerColor = useAnswerColor(userStatus)
  const marks = MARKS.get(userStatus)
  const color = marks ? answerColor : Colors.black_03
  return (
    <Button
      {...marks}
      testID="event-answer"
      multilangLabel={labelOf(props)}
      labelStyle={{ color }}
      busyColor={color}
      isLoading={isLoading}
      style={styles.button}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  button: { backgroundColor: Colors.white_04 },
})
