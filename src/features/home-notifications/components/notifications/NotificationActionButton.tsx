import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { ENotificationTemplate as T } from '../../model/ENotificationTemplate'

type Action = {
  templateId: string
  /** Both have connected with one another. */
  isFullConnect: boolean
  /** "fullYear" at work; else a birthday. */
  anniversary?: string
  /** The reader's own day. */
  isNotiTargetBySelf: boolean
}

/** What can be done at once about a notification, if anything. */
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
