import { memo } from 'react'
import { Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { EventAttendee } from '../../model/EventDetail'
import { AnswerIcon } from './AnswerIcon'

type Props = { data: EventAttendee; onPressUser?: (domain: string) => void }

/** A person invited to an event, with their answer. */
export const Attendee = memo(function Attendee({ data, onPressUser }: Props) {
  const { primary } = useTheme()
  const { domain, displayName, avatar, status } = data
  return (
    <Touchable
      testID="event-attendee"
      disabled={!onPressUser}
      style={styles.row}
      onPress={() => onPressUser?.(domain)}
    >
      <UserAvatar size={36} source={{ uri: avatar }} />
      <BaseText variant="subtitle2" numberOfLines={1} style={styles.name}>
        {displayName}
      </BaseText>
      <AnswerIcon status={status} width={20} {...(status === 'declined' && { color: primary })} />
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.S,
  },
  name: { flex: 1 },
})
