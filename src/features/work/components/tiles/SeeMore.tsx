import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'

/** The button that expands a truncated text or list, or collapses it if `seeless` is set. */
export const SeeMore = ({ onSeeMore, seeless }: { onSeeMore: () => void; seeless?: boolean }) => (
  <Touchable onPress={onSeeMore} style={styles.bar}>
    <BaseText
      variant="subtitle2"
      fontStyle="medium"
      multilangKey={seeless ? 'work.seeLess' : 'work.seeMore'}
      style={styles.label}
    />
    <ChevronDown width={11} color={Colors.grey_05} style={seeless ? styles.turned : undefined} />
  </Touchable>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XS,
    paddingVertical: Spacing.S,
  },
  label: { color: AppTheme.neutral_7 },
  turned: { transform: [{ rotate: '180deg' }] },
})
