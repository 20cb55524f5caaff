import { useController, useForm } from 'react-hook-form'
import { ScrollView } from 'react-native'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { FormDateSelection } from '@/design-system/inputs/FormDateSelection'
import { FormTextField } from '@/design-system/inputs/FormTextField'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { FormSelectField } from '@/overlays/form/FormSelectField'
import { AssetSummary } from '../../components/AssetSummary'
import { MOST_LETTERS } from '../../model/requestForm'
import {
  idOfUsage,
  nameOfUsage,
  UPDATE_USAGE_CATEGORY_TYPES,
  UPDATE_USAGE_PURPOSE_TYPES,
  type UsageOption,
} from './usageOptions'

type Usage = {
  purpose?: UsageOption
  category?: UsageOption
  usageTime: string
  isUnknownTime: boolean
  note: string
}

const defaultValues = (): Usage => ({
  usageTime: dayjs().format('YYYY-MM-DD'),
  isUnknownTime: false,
  note: '',
})
const required = { required: true }

/** A form to describe how assets are used. It cannot be submitted yet. */
export default function AssetUpdateForm() {
  useLanguage()
  const { control } = useForm<Usage>({ defaultValues: defaultValues() })
  const time = useController({ control, name: 'usageTime', rules: required }).field
  const unknown = useController({ control, name: 'isUnknownTime' }).field
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.screen} contentContainerStyle={styles.page}>
      <FormSelectField
        isRequired
        control={control}
        name="purpose"
        rules={required}
        title="workingTool.usagePurpose"
        placeholder="workingTool.choosePurpose"
        items={UPDATE_USAGE_PURPOSE_TYPES}
        id={idOfUsage}
        label={nameOfUsage}
      />
      <FormSelectField
        isRequired
        control={control}
        name="category"
        rules={required}
        title="workingTool.usageCategory"
        placeholder="workingTool.chooseCategory"
        items={UPDATE_USAGE_CATEGORY_TYPES}
        id={idOfUsage}
        label={nameOfUsage}
      />
      <FormDateSelection
        isRequired
        title={translate('workingTool.usageTime')}
        value={time.value}
        isDisable={unknown.value}
        onChange={time.onChange}
      />
      <CheckBox
        isSelected={unknown.value}
        label={translate('workingTool.unknownTime')}
        onPress={() => unknown.onChange(!unknown.value)}
      />
      <FormTextField
        isRequired
        isAreaTex
        control={control}
        name="note"
        rules={required}
        title="general.note"
        placeholder="workingTool.notePlaceholder"
        maxLength={MOST_LETTERS}
      />
      {/* Sample values, because the form is not opened for real assets yet. */}
      <AssetSummary quantity={3} cost={16_600_000} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  page: { gap: Spacing.L, padding: Spacing.L },
})
