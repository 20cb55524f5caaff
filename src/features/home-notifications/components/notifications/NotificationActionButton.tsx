import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { ENotificationTemplate as T } from '../../model/ENotificationTemplate'

type Action = {
  templateId: string
  /** Whether both users have connected with each other. */
  isFullConnect: boolean
  /** "fullYear" for a work anniversary; any other value means a birthday. */
  anniversary?: string
  /** Whether it is the anniversary or birthday of the signed-in user. */
  isNotiTargetBySelf: boolean
}

/** Returns the label of the action button, or undefined if the notification has no action. */
export function actionLabel({ templateId, isFullConnect, anniversary, isNotiTargetBySelf }: Action) {
  const labels: Partial<Record<string, TextKey>> = {
    [T.connection]: isFullConnect ? 'notification.action.fullConnect' : 'notification.action.lessConnect',
    [T.anniversary]: isNotiTargetBySelf
      ? undefined
      : anniversary === 'fullYear'
        ? 'notification.action.otherAnniversary'
        : 'notification.action.otherHPBD',
  }
  return labels[templateId]
}

export function NotificationActionButton({ onPress, ...action }: Action & { onPress: () => void }) {
  const label = actionLabel(action)
  if (!label) return null
  return <Button outline wrapContent multilangLabel={label} style={styles.button} onPress={onPress} />
}

const styles = StyleSheet.create({
  button: {
    minHeight: 35,
    margin: Spacing.XXS,
    borderRadius: Radius.XL,
    backgroundColor: Colors.transparent,
  },
})
