import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { useTranslateIn } from '@/design-system/text/useTranslateIn'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { DocumentApplyFor } from '../model/DocumentDetail'

export type WikiSpecificStarterSheetProps = { dataStarter: DocumentApplyFor['starter']; lang: string }

/** The groups of employees to which a document applies. */
export function WikiSpecificStarterSheet({ dataStarter, lang }: WikiSpecificStarterSheetProps) {
  const { bottom } = useCustomInset()
  const translate = useTranslateIn(lang)
  return (
    <View style={[styles.sheet, { paddingBottom: bottom }]}>
      {dataStarter.map(({ type, values }, index) => (
        <BaseText key={index} variant="body1" style={[styles.line, index > 0 && styles.ruled]}>
          {`${translate('wiki.document.applyType', { context: type })}: `}
          <BaseText variant="body1" textColor={Colors.grey_05}>
            {values.join(', ')}
          </BaseText>
        </BaseText>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: Spacing.L },
  line: { paddingVertical: Spacing.M },
  ruled: { borderTopWidth: 0.5, borderTopColor: Colors.border },
})
