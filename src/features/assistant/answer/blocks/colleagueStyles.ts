import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { blockBox } from './blockBox'

/** The styles that the colleague card and its placeholder share. */
export const colleagueStyles = StyleSheet.create({
  card: blockBox,
  header: { gap: Spacing.S, padding: Spacing.XXL },
  person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  avatar: { width: 60, height: 60, borderRadius: 30, backgroundColor: 'rgba(255,255,255,0.3)' },
  names: { flex: 1, gap: Spacing.XXS },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS, marginTop: Spacing.XXS },
  tag: { maxWidth: '100%', borderRadius: Radius.M - Spacing.XXS, backgroundColor: 'rgba(255,255,255,0.2)' },
  actions: { flexDirection: 'row', gap: Spacing.XS },
  action: { flex: 1, height: 32, borderRadius: Radius.MS },
})
