import { type Control, useController } from 'react-hook-form'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FormTextField } from '@/design-system/inputs/FormTextField'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { capitalizeFirstLetter } from '@/foundation/helpers/plainText'
import { keyOrText } from '@/i18n/textKeys'
import { RECIPIENT_RULES, tidyTel } from '../model/shipping'

export type RecipientForm = Record<'name' | 'tel' | 'address' | 'note' | 'parcelType', string>

function ParcelType({ control }: { control: Control<RecipientForm> }) {
  const { primary, primary_1 } = useTheme()
  const { field } = useController({ control, name: 'parcelType' })
  return (
    <View role="radiogroup">
      <BaseText variant="subtitle2" fontStyle="medium" multilangKey="work.parcelType" />
      <View style={styles.chips}>
        {['document', 'goods'].map((type) => (
          <Touchable
            key={type}
            accessibilityRole="radio"
            aria-checked={field.value === type}
            style={[
              styles.chip,
              field.value === type && { borderColor: primary, backgroundColor: primary_1 },
            ]}
            onPress={() => field.onChange(type)}
          >
            <BaseText
              variant="subtitle2"
              multilangKey="work.parcelType"
              multilangOptions={{ context: capitalizeFirstLetter(type) }}
            />
          </Touchable>
        ))}
      </View>
    </View>
  )
}

export const RecipientFields = ({ control }: { control: Control<RecipientForm> }) => (
  <View style={styles.fields}>
    <FormTextField
      isRequired
      control={control}
      name="name"
      title="work.fullName"
      placeholder={keyOrText('eg. Mai Tran')}
      // iPhones replace names with words.
      autoCorrect={false}
      maxLength={150}
      showMaxLengthCounters={false}
      rules={RECIPIENT_RULES.name}
    />
    <FormTextField
      isRequired
      control={control}
      name="tel"
      title="work.tel"
      keyboardType="numeric"
      placeholder={keyOrText('0000 000 000')}
      rules={RECIPIENT_RULES.tel}
      tidy={tidyTel}
    />
    <FormTextField
      isRequired
      control={control}
      name="address"
      title="profile.address"
      placeholder={keyOrText('eg., 5 Lotus Lane, Hanoi')}
      autoCorrect={false}
      maxLength={250}
      showMaxLengthCounters={false}
      rules={RECIPIENT_RULES.address}
    />
    <FormTextField
      isAreaTex
      control={control}
      name="note"
      title="work.taskAction"
      titleOptions={{ context: 'note' }}
      placeholder={keyOrText('eg., Cotton T-shirts')}
      maxLength={500}
      showMaxLengthCounters={false}
    />
    <ParcelType control={control} />
  </View>
)

const styles = StyleSheet.create({
  fields: { gap: Spacing.L },
  chips: { flexDirection: 'row', gap: Spacing.XS, marginTop: Spacing.XS },
  chip: {
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderRadius: Radius.S,
    borderColor: 'transparent',
    backgroundColor: AppTheme.neutral_3,
  },
})
