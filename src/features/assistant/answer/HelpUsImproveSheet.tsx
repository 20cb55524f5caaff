import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { TextArea } from '@/design-system/inputs/TextArea'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'

/** The names of the reasons exactly as the server expects them, including the unusual capitals. */
const HELP_US_IMPROVE = [
  { type: 'Not HelpFul', label: 'copilot.notHelpful' },
  { type: 'Inaccurate', label: 'copilot.inaccurate' },
  { type: 'Out Of Date Information', label: 'copilot.outOfDateInformation' },
] as const

type Reason = (typeof HELP_US_IMPROVE)[number]
export type HelpUsImproveValues = { helpUsImproveType: Reason['type'][]; messageFeedback: string }
export type HelpUsImproveSheetProps = { onSubmit: (values: HelpUsImproveValues) => void }

const INITIAL_HELP_US_IMPROVE: HelpUsImproveValues = { messageFeedback: '', helpUsImproveType: [] }
const LONGEST_MESSAGE = 2000

/** Asks what was wrong with an answer. Calls `onSubmit` after the sheet has closed. */
export function HelpUsImproveSheet(
  props: HelpUsImproveSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { onSubmit, maxHeightAnimated } = props
  const { safeAreaInsets } = useCustomInset()
  const [values, setValues] = useState(INITIAL_HELP_US_IMPROVE)
  const { helpUsImproveType } = values
  const afterClosing = useRef<() => void>(undefined)
  useEffect(() => () => afterClosing.current?.(), [])

  const toggle = ({ type }: Reason, isTicked: boolean) =>
    setValues({
      ...values,
      helpUsImproveType: isTicked
        ? helpUsImproveType.filter((each) => each !== type)
        : [...helpUsImproveType, type],
    })
  const submit = () => {
    afterClosing.current = () => onSubmit(values)
    hideBottomSheet()
  }

  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      style={{ height: deviceHeight * 0.7, paddingBottom: safeAreaInsets.bottom }}
      bodyStyle={styles.body}
      footer={
        <View style={styles.footer}>
          <Button multilangLabel="copilot.submit" disabled={!helpUsImproveType.length} onPress={submit} />
        </View>
      }
    >
      <BaseText variant="h4" fontStyle="bold" multilangKey="copilot.helpUsImprove" />
      <OptionHelpUsImproveList
        data={HELP_US_IMPROVE}
        title={translate('copilot.reason')}
        isRequired
        getLabel={({ label }) => label}
        isItemSelected={({ type }) => helpUsImproveType.includes(type)}
        onPressItem={toggle}
      />
      <View style={styles.message}>
        <BaseText variant="subtitle2" fontStyle="medium">
          {`${translate('copilot.provideAdditionalFeedBack')} `}
          <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey="copilot.optionProvide" />
        </BaseText>
        <TextArea
          accessibilityLabel={translate('copilot.provideAdditionalFeedBack')}
          placeholder={translate('copilot.whatWasTheIssue')}
          returnKeyType="done"
          maxLength={LONGEST_MESSAGE}
          styleWrapper={styles.area}
          onChangeText={(messageFeedback) => setValues((known) => ({ ...known, messageFeedback }))}
        />
      </View>
    </KeyboardAwareSheetLayout>
  )
}

type ListProps<Item> = {
  data: readonly Item[]
  title: string
  isRequired?: boolean
  getLabel: (item: Item) => TextKey
  isItemSelected: (item: Item) => boolean
  /** `selected` tells whether the item was ticked before the press. */
  onPressItem: (item: Item, selected: boolean) => void
}

/** A list of reasons with checkboxes. */
export function OptionHelpUsImproveList<Item>(props: ListProps<Item>) {
  const { data, title, isRequired, getLabel, isItemSelected, onPressItem } = props
  return (
    <View>
      <BaseText variant="subtitle2" fontStyle="medium">
        {title}
        {isRequired ? (
          <BaseText variant="subtitle2" status="error">
            {' *'}
          </BaseText>
        ) : null}
      </BaseText>
      {data.map((item, index) => {
        const isTicked = isItemSelected(item)
        return (
          <RadioButton
            key={getLabel(item)}
            isMultiSelect
            title={translate(getLabel(item))}
            selected={isTicked}
            containerStyle={[styles.reason, index > 0 && styles.divided]}
            onPress={() => onPressItem(item, isTicked)}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  body: { gap: Spacing.L, paddingHorizontal: Spacing.L },
  message: { gap: Spacing.XS },
  area: { height: deviceWidth / 2.5, borderRadius: Radius.S },
  reason: { alignItems: 'center', minHeight: 48 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.separator },
  footer: { flexDirection: 'row', marginTop: 'auto', padding: Spacing.L },
})
