import { BaseText } from '@/design-system/text/BaseText'
import { italicFace } from '@/design-system/text/systemFaces'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** The closing sentence of an answer. */
export const ClosingBlock = ({ text }: { text: string }) => (
  <BaseText variant="subtitle2" textColor={Colors.black_03} style={styles.closing}>
    {text}
  </BaseText>
)

const styles = StyleSheet.create({ closing: { marginTop: Spacing.XS, ...italicFace } })
