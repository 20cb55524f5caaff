import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'

/** A placeholder: the sheet is registered, but nothing opens it yet. */
export const CalendarSelectSheet = () => (
  <View style={useFooterSpace()}>
    <BaseText variant="h4" fontStyle="semi-bold" style={styles.title}>
      Fiscal Month
    </BaseText>
    <View style={styles.body} />
  </View>
)

const styles = StyleSheet.create({ title: { textAlign: 'center' }, body: { height: 500 } })
