import { useState } from 'react'
import { type Control, useController } from 'react-hook-form'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { ShippingMethod } from '../components/shipping/ShippingMethod'
import { SHIPPING_METHOD_CONFIG } from '../components/shipping/shippingChoices'
import { TryAgain } from '../components/TryAgain'
import { type DomesticShippingForm, SHIPPING_METHOD_KEYS } from '../model/shipping'
import { useQueryShippingData } from '../queries/shippingQueries'

export type ShippingMethodProps = { control: Control<DomesticShippingForm> }

/** Selects the shipping method. The form value changes only when the user confirms. */
export function ShippingMethodSheet(props: ShippingMethodProps & { maxHeightAnimated?: MaxHeightAnimated }) {
  const { field } = useController({ control: props.control, name: 'shippingDetails.shippingMethod' })
  const [pending, setPending] = useState<string>(field.value)
  // The sheet opens automatically and covers the error message of the form, so it shows the error too.
  const { isError, refetch } = useQueryShippingData({ enabled: false })
  const confirm = () => {
    field.onChange(pending)
    hideBottomSheet()
  }
  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={props.maxHeightAnimated}
      header={<NewTemplateHeaderSheet isLeftAlignTitle txTitle="work.deliveryServices" />}
      bodyStyle={styles.list}
      footer={
        <View style={useFooterSpace()}>
          <View style={styles.footer}>
            <Button multilangLabel="general.confirm" onPress={confirm} />
          </View>
        </View>
      }
    >
      {isError ? <TryAgain txMessage="general.somethingWentWrong" onPress={refetch} /> : null}
      {SHIPPING_METHOD_KEYS.map((key) => {
        const [Icon, txTitle, txSubtitle] = SHIPPING_METHOD_CONFIG[key]
        return (
          <ShippingMethod
            key={key}
            role="radio"
            Icon={Icon}
            txMutilangTitle={txTitle}
            txMutilangSubtitle={txSubtitle}
            isSelected={key === pending}
            onPress={() => setPending(key)}
          />
        )
      })}
    </KeyboardAwareSheetLayout>
  )
}

const styles = StyleSheet.create({
  list: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  footer: { flexDirection: 'row', paddingHorizontal: Spacing.L },
})
