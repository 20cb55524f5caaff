import { useState } from 'react'
import { type Control, useController, useFormState, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import { ResizingView } from '@/design-system/layout/ResizingView'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { DomesticShippingForm, ShippingSite } from '../../model/shipping'
import { FormSection } from './FormSection'
import { SenderInfoFields } from './SenderInfoFields'

export type SenderInfoProps = {
  control: Control<DomesticShippingForm>
  sites: ShippingSite[]
  editable: boolean
  isEdit: boolean
}

function Summary({ control, site }: Pick<SenderInfoProps, 'control'> & { site?: ShippingSite }) {
  const [name, tel] = useWatch({ control, name: ['senderInfo.name', 'senderInfo.tel'] })
  return (
    <View style={styles.summary}>
      <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
        {name?.trim()}
      </BaseText>
      <BaseText variant="subtitle2">{tel?.trim()}</BaseText>
      {site ? (
        <BaseText variant="subtitle2" numberOfLines={2} textColor={Colors.grey_05}>
          <BaseText variant="subtitle2" fontStyle="medium">
            {site.name}
          </BaseText>
          {site.address ? `, ${site.address}` : null}
        </BaseText>
      ) : null}
    </View>
  )
}

/** The section for the sender and the office: a summary that expands to text fields. */
export function DropdownSenderInfo({ control, sites, editable, isEdit }: SenderInfoProps) {
  const { errors } = useFormState({ control, name: 'senderInfo' })
  const site = useController({ control, name: 'senderInfo.siteID' }).field
  const [isExpanded, setIsExpanded] = useState(false)
  const hasError = Boolean(errors.senderInfo?.name || errors.senderInfo?.tel)
  // Expands if there is an error, and stays expanded after it was corrected.
  if (hasError && !isExpanded) setIsExpanded(true)

  const chosen = sites.find(({ id }) => id === site.value)
  const Chevron = isExpanded ? ChevronUp : ChevronDown
  return (
    <FormSection
      txTitle="work.senderInfo"
      isExpanded={isExpanded}
      trailing={<Chevron width={14} height={8} color={Colors.grey_05} />}
      onPressTitle={() => {
        if (editable) setIsExpanded(hasError || !isExpanded)
      }}
    >
      <ResizingView shown={isExpanded ? 1 : 0} duration={300}>
        {isExpanded ? null : <Summary control={control} site={chosen} />}
        {/* Hidden instead of unmounted, because an unmounted field is not validated. */}
        <View style={isExpanded ? undefined : styles.closed}>
          <SenderInfoFields
            control={control}
            hasRules={editable}
            displayAddress={chosen ? [chosen.name, chosen.address].filter(Boolean).join(', ') : ''}
            isSiteFixed={isEdit}
            sites={sites}
            siteID={site.value}
            onSite={site.onChange}
          />
        </View>
      </ResizingView>
    </FormSection>
  )
}

const styles = StyleSheet.create({
  summary: { minHeight: 68, gap: Spacing.XXS },
  closed: { display: 'none' },
})
