import { Touchable } from '@/design-system/buttons/Touchable'
import { LinkExternal } from '@/design-system/icons/LinkExternal'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontSize, Spacing } from '@/design-system/theme/tokens'

/** A link to the rest of a list, with the number of remaining items. */
export function ViewMore({ onViewMore, quantityText }: { onViewMore: () => void; quantityText: string }) {
  return (
    <Touchable style={styles.row} onPress={onViewMore}>
      <LinkExternal width={FontSize.L} color={AppTheme.neutral_7} />
      <BaseText variant="subtitle2" fontStyle="medium" textColor={AppTheme.neutral_7}>
        {`${translate('work.viewMore')} (${quantityText})`}
      </BaseText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XS,
    paddingVertical: Spacing.S,
  },
})
