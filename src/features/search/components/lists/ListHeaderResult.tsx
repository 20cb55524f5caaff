import { memo } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'

/** The total number of hits, including those not shown. Keeps its height while the number is unknown. */
export const ListHeaderResult = memo(function ListHeaderResult({ total }: { total?: number }) {
  return (
    <View style={styles.band}>
      {total === undefined ? (
        <BaseText style={styles.text}> </BaseText>
      ) : (
        <BaseText
          multilangKey="general.aboutTotalResult"
          multilangOptions={{ count: total }}
          style={styles.text}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  band: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.XS, backgroundColor: Colors.white_04 },
  text: { color: Colors.grey_05, fontSize: FontSize.M },
})
