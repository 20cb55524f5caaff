import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'

type ItemProps = { step: number; text: string; boldWords?: string[] }

function SummaryItem({ step, text, boldWords = [] }: ItemProps) {
  const { primary } = useTheme()
  return (
    <View style={styles.item}>
      <View style={[styles.number, { backgroundColor: primary }]}>
        <BaseText fontStyle="medium" textColor={Colors.white_01}>
          {String(step)}
        </BaseText>
      </View>
      <View style={styles.text}>
        <TextHighlighter text={text} boldWords={boldWords} highlightStyle={{ color: primary }} />
      </View>
    </View>
  )
}

/** The next steps for the user after a parcel request was sent. */
export function ShippingSummary() {
  const words = {
    myFormTicketShipping: translate('work.myFormTicketShipping'),
    orderQr: translate('work.orderQr'),
  }
  return (
    <View style={styles.panel}>
      <SummaryItem step={1} text={translate('work.shippingStep1')} />
      <SummaryItem step={2} text={translate('work.shippingStep2', words)} boldWords={Object.values(words)} />
      <SummaryItem step={3} text={translate('work.shippingStep3')} />
      <SummaryItem step={4} text={translate('work.shippingStep4')} />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacing.M,
    marginTop: Spacing.XS,
    padding: Spacing.L,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_3,
  },
  item: { flexDirection: 'row', gap: Spacing.S },
  number: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  // With `flex: 1`, the panel would be as narrow as the numbers on phones.
  text: { flexShrink: 1 },
})
