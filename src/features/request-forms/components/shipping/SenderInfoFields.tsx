import { memo } from 'react'
import type { Control } from 'react-hook-form'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { FormTextField } from '@/design-system/inputs/FormTextField'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import {
  type DomesticShippingForm,
  type Id,
  SENDER_RULES,
  type ShippingSite,
  tidyTel,
} from '../../model/shipping'

type Props = {
  control: Control<DomesticShippingForm>
  /** False if the fields cannot be edited, because the user could not correct an invalid value. */
  hasRules: boolean
  displayAddress: string
  isSiteFixed: boolean
  sites: ShippingSite[]
  siteID?: Id
  onSite: (id: Id) => void
}

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim()

export const SenderInfoFields = memo(function SenderInfoFields(props: Props) {
  const { control, hasRules, displayAddress, isSiteFixed, sites, siteID, onSite } = props
  const chooseSite = () => {
    keyboard.dismiss()
    showBottomSheet('addressSelect', { props: { sites, initAddress: siteID, onApply: onSite } })
  }
  return (
    <View style={styles.fields}>
      <FormTextField
        isRequired
        control={control}
        name="senderInfo.name"
        title="work.fullName"
        placeholder={keyOrText('eg. Mai Tran')}
        // iPhones replace names with words.
        autoCorrect={false}
        rules={hasRules ? SENDER_RULES.name : undefined}
        tidy={tidy}
      />
      <FormTextField
        isRequired
        control={control}
        name="senderInfo.tel"
        title="work.tel"
        keyboardType="numeric"
        placeholder={keyOrText('0000 000 000')}
        rules={hasRules ? SENDER_RULES.tel : undefined}
        tidy={tidyTel}
      />
      <Touchable
        disabled={isSiteFixed}
        accessibilityLabel={`${translate('work.officeAddress')}, ${displayAddress}`}
        style={isSiteFixed && styles.fixed}
        onPress={chooseSite}
      >
        <BaseText variant="subtitle2" fontStyle="medium" multilangKey="work.officeAddress" />
        <View style={styles.box}>
          <BaseText variant="subtitle2" style={styles.address}>
            {displayAddress}
          </BaseText>
          <ChevronDown width={12} height={7} color={Colors.grey_05} />
        </View>
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  fields: { gap: Spacing.L },
  fixed: { opacity: 0.6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 60,
    marginTop: Spacing.XS,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
  },
  address: { flex: 1 },
})
