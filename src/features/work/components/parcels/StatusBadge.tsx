import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { normalizeStatus, type PostalStatus } from '../../services/parcels'

const COLORS = {
  awaitingPickup: ['purple_2', 'purple'],
  pickedUp: ['green_1', 'green'],
  open: ['primary_1', 'primary'],
  inprogress: ['primary_1', 'primary'],
  cancelled: ['red_1', 'red'],
  unknown: ['neutral_3', 'neutral_9'],
} as const satisfies Record<PostalStatus, unknown>

/** The status of a parcel. Shows the carrier's own text for a status that the app does not know. */
export function StatusBadge({ status }: { status?: string | null }) {
  const theme = useTheme()
  const key = normalizeStatus(status)
  const text = status?.trim()
  if (!text) return null
  const [background, ink] = COLORS[key]
  return (
    <BaseText
      fontStyle="medium"
      multilangKey="work.taskStatus"
      multilangOptions={{ context: key, defaultValue: text }}
      textColor={theme[ink]}
      style={[styles.badge, { backgroundColor: theme[background] }]}
    />
  )
}

const styles = StyleSheet.create({
  badge: {
    overflow: 'hidden',
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
  },
})
