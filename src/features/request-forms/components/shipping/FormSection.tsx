import type { ReactNode } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type Props = {
  txTitle: TextKey
  /** Beside the title. */
  extra?: ReactNode
  /** At the end of the title's row. */
  trailing?: ReactNode
  /** Makes the whole title row pressable. */
  onPressTitle?: () => void
  isExpanded?: boolean
  onLayout?: (event: LayoutChangeEvent) => void
  children: ReactNode
}

/** One section of a long form, with a grey band above it. */
export const FormSection = (props: Props) => (
  <View style={styles.section} onLayout={props.onLayout}>
    <Touchable
      disabled={!props.onPressTitle}
      accessibilityRole={props.onPressTitle ? 'button' : 'none'}
      aria-expanded={props.isExpanded}
      style={styles.title}
      onPress={props.onPressTitle}
    >
      <BaseText variant="subtitle1" fontStyle="bold" multilangKey={props.txTitle} />
      {props.extra}
      {props.trailing ? <View style={styles.trailing}>{props.trailing}</View> : null}
    </Touchable>
    <View style={styles.body}>{props.children}</View>
  </View>
)

const styles = StyleSheet.create({
  section: { borderTopWidth: 8, borderTopColor: Colors.white_04, backgroundColor: Colors.white_01 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    marginHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    borderBottomWidth: 1,
    borderBottomColor: Colors.white_06,
  },
  trailing: { marginLeft: 'auto' },
  body: { padding: Spacing.L },
})
