import { type RefObject, useEffect, useRef, useState } from 'react'
import { type Control, useController } from 'react-hook-form'
import { type ScrollView, View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { Trans } from '@/i18n/Trans'
import { showMedia } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { type DomesticShippingForm, shownServices } from '../../model/shipping'
import { FormSection } from './FormSection'
import { ShippingMethod } from './ShippingMethod'
import { ADDITIONAL_SERVICE_CONFIG } from './shippingChoices'

type Props = {
  control: Control<DomesticShippingForm>
  editable: boolean
  scrollRef: RefObject<ScrollView | null>
}

const showPrices = () => {
  const picture = images.additionalServicesPricing
  showMedia([{ id: String(picture), localAsset: picture, type: 'image', path: '' }], 0)
}

/** The section for additional services, such as bubble wrapping. */
export function AdditionalServices({ control, editable, scrollRef }: Props) {
  const { field } = useController({ control, name: 'additionalServices' })
  const [isExpanded, setIsExpanded] = useState(false)
  const top = useRef(0)
  const chosen = field.value ?? []

  const press = (key: string) => {
    if (!editable) return
    field.onChange(chosen.includes(key) ? chosen.filter((each) => each !== key) : [...chosen, key])
  }
  // Scrolls in an effect, because the page is too short until the whole list is rendered.
  useEffect(() => {
    if (!isExpanded) return
    scrollRef.current?.scrollTo({ y: top.current })
    return runAfterInteractions(() => scrollRef.current?.scrollTo({ y: top.current - 8 })).cancel
  }, [isExpanded, scrollRef])

  const Chevron = isExpanded ? ChevronUp : ChevronDown
  return (
    <FormSection
      txTitle="work.additionalServices"
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y
      }}
    >
      <View style={styles.list}>
        <BaseText variant="subtitle2">
          <Trans
            i18nKey="work.checkAdditionalPricing"
            components={{
              text: <BaseText variant="subtitle2" role="link" style={styles.link} onPress={showPrices} />,
            }}
          />
        </BaseText>
        {shownServices(chosen, isExpanded).map((key) => {
          const [Icon, txTitle, txSubtitle] = ADDITIONAL_SERVICE_CONFIG[key]
          return (
            <ShippingMethod
              key={key}
              Icon={Icon}
              txMutilangTitle={txTitle}
              txMutilangSubtitle={txSubtitle}
              isSelected={chosen.includes(key)}
              onPress={() => press(key)}
            />
          )
        })}
        <Touchable
          aria-expanded={isExpanded}
          hitSlop={8}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <BaseText
            variant="subtitle2"
            textColor={Colors.grey_05}
            multilangKey={isExpanded ? 'work.hide' : 'work.seeMore'}
          />
          <Chevron width={10} height={10} color={Colors.grey_05} />
        </Touchable>
      </View>
    </FormSection>
  )
}

const styles = StyleSheet.create({
  list: { gap: Spacing.XS },
  link: { color: Colors.blue_01 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.XXS,
    paddingTop: Spacing.XXS,
  },
})
