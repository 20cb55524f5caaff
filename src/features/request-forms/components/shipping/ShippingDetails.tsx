import type { ReactNode } from 'react'
import { type Control, useController, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { DashedLine } from '@/features/work/components'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import type { DomesticShippingForm, ShippingCarrier } from '../../model/shipping'
import { FormSection } from './FormSection'
import { methodChoice } from './shippingChoices'

type Props = {
  control: Control<DomesticShippingForm>
  editable: boolean
  /** The carriers of the chosen office. */
  carriesData: ShippingCarrier[]
  isEdit?: boolean
}

type RowProps = {
  label: string
  disabled: boolean
  isFaint?: boolean
  onPress: () => void
  children: ReactNode
}

const Row = ({ label, disabled, isFaint, onPress, children }: RowProps) => (
  <Touchable
    accessibilityLabel={label}
    disabled={disabled}
    style={[styles.row, isFaint && styles.faint]}
    onPress={onPress}
  >
    {children}
    <ChevronRight width={7} height={12} color={Colors.grey_05} />
  </Touchable>
)

/** The section for the shipping method, the carrier and who pays. */
export function ShippingDetails({ control, editable, carriesData, isEdit = false }: Props) {
  const method = useWatch({ control, name: 'shippingDetails.shippingMethod' })
  const carrier = useController({ control, name: 'shippingDetails.carrier' }).field
  const payer = useController({ control, name: 'shippingDetails.payerShipping' }).field
  const [Icon, txTitle, txSubtitle] = methodChoice(method)
  const carrierName = carriesData.find(({ id }) => id === carrier.value)?.name ?? ''

  const chooseMethod = () => {
    keyboard.dismiss()
    showBottomSheet('shippingMethod', { props: { control } })
  }
  const chooseCarrier = () => {
    keyboard.dismiss()
    showBottomSheet('carrierSelect', {
      props: { carriers: carriesData, initCarrier: carrier.value, onApply: carrier.onChange },
    })
  }
  return (
    <FormSection txTitle="work.shippingDetail">
      <Row label={translate(txTitle)} disabled={!editable} onPress={chooseMethod}>
        <Icon width={24} height={24} />
        <View style={styles.fill}>
          <BaseText variant="subtitle2" fontStyle="semi-bold" multilangKey={txTitle} />
          {txSubtitle ? <BaseText textColor={Colors.grey_05} multilangKey={txSubtitle} /> : null}
        </View>
      </Row>
      <DashedLine colorLine={AppTheme.neutral_5} />
      <Row
        label={`${translate('work.carrier')}, ${carrierName}`}
        disabled={!editable || isEdit || !carriesData.length}
        isFaint={isEdit}
        onPress={chooseCarrier}
      >
        <BaseText variant="subtitle2" multilangKey="work.carrier" />
        <BaseText variant="subtitle2" numberOfLines={1} textColor={Colors.grey_05} style={styles.value}>
          {carrierName}
        </BaseText>
      </Row>
      <DashedLine colorLine={AppTheme.neutral_5} />
      <View style={[styles.row, styles.last]}>
        <BaseText variant="subtitle2" multilangKey="work.payerOfShipping" style={styles.fill} />
        <View style={styles.box}>
          <CheckBox
            accessibilityLabel={translate('work.payerOfShipping')}
            isSelected={payer.value === 'recipient'}
            disabled={!editable}
            onPress={() => payer.onChange(payer.value === 'recipient' ? 'sender' : 'recipient')}
          />
        </View>
      </View>
    </FormSection>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingVertical: Spacing.S,
  },
  last: { paddingBottom: 0, minHeight: 38 },
  faint: { opacity: 0.72 },
  fill: { flex: 1 },
  // Removes the space that the check box reserves for a label.
  box: { marginRight: -Spacing.M },
  value: { flex: 1, textAlign: 'right' },
})
