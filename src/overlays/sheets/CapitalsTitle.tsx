import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** Title of a small sheet: grey capitals above a line. */
export const CapitalsTitle = (props: Pick<BaseTextProps, 'multilangKey' | 'children'>) => (
  <BaseText
    variant="subtitle2"
    fontStyle="semi-bold"
    textColor={Colors.grey_05}
    style={styles.title}
    {...props}
  />
)

const styles = StyleSheet.create({
  title: {
    paddingBottom: Spacing.M,
    paddingHorizontal: Spacing.L,
    textTransform: 'uppercase',
    borderBottomWidth: 1,
    borderBottomColor: Colors.separator,
  },
})
