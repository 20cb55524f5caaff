import { isValidElement, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'
import { ErrorText } from '@/design-system/text/ErrorText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'

export type FieldLook = {
  /** Translation key, or an element drawn as it is. */
  label?: ReactNode
  /** Ready text, shown below the box. */
  error?: string
  backgroundColor?: string
  /** 0 keeps the field's own radius. */
  borderRadius?: number
  /** 0 removes the border. */
  borderWidth?: number
  /** Takes precedence over all other styles of the box. */
  styleWrapper?: StyleProp<ViewStyle>
}

type Props = FieldLook & {
  labelLook: Pick<BaseTextProps, 'variant' | 'fontStyle' | 'style'>
  /** Character count at the right end of the label's row. */
  counter?: string
  hasLabelRow: boolean
  boxStyle: StyleProp<ViewStyle>
  children: ReactNode
}

/** The frame of a text field: label, box and error message. */
export function FieldFrame(props: Props) {
  const { label, labelLook, counter, error, backgroundColor, borderRadius, borderWidth } = props
  return (
    <View>
      {props.hasLabelRow ? (
        <View style={styles.labelRow}>
          <View style={styles.label}>
            {isValidElement(label) || !label ? (
              label
            ) : (
              <BaseText {...labelLook} multilangKey={keyOrText(String(label))} />
            )}
          </View>
          {counter ? <BaseText textColor={Colors.grey_05}>{counter}</BaseText> : null}
        </View>
      ) : null}
      <View
        style={[
          styles.box,
          props.boxStyle,
          backgroundColor ? { backgroundColor } : undefined,
          borderRadius ? { borderRadius } : undefined,
          borderWidth === undefined ? undefined : { borderWidth },
          props.styleWrapper,
        ]}
      >
        {props.children}
      </View>
      {error ? (
        <>
          <SizedBox height={Spacing.XXS} />
          <ErrorText style={styles.error}>{error}</ErrorText>
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  labelRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacing.XS,
  },
  label: { flexShrink: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.grey_10,
    borderRadius: 3,
    paddingHorizontal: 16,
  },
  error: { fontSize: FontSize.S, lineHeight: FontSize.MS },
})
