import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { normalizeStatus, type PostalStatus } from '../../services/parcels'

/** Parcels on their way have the company's colour. */
const COLORS: { [Status in PostalStatus]?: [background: string, text: string] } = {
  awaitingPickup: [AppTheme.purple_2, AppTheme.purple],
  pickedUp: [AppTheme.green_1, AppTheme.green],
  cancelled: [AppTheme.red_1, AppTheme.red],
  unknown: [AppTheme.neutral_3, AppTheme.neutral_9],
}

/** The status of a parcel. Shows the carrier's own text for a status that the app does not know. */
export function StatusBadge({ status }: { status?: string | null }) {
  const { primary, primary_1 } = useTheme()
  const key = normalizeStatus(status)
  const text = status?.trim()
  if (!text) return null
  const [backgroundColor, textColor] = COLORS[key] ?? [primary_1, primary]
  return (
    <BaseText
      fontStyle="medium"
      multilangKey="work.taskStatus"
      multilangOptions={{ context: key, defaultValue: text }}
      textColor={textColor}
      style={[styles.badge, { backgroundColor }]}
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
