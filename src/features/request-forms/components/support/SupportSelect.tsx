import type { Control } from 'react-hook-form'
import { View } from 'react-native'
import type { SupportSubCategory } from '@/features/contacts-support'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { FormSelectField } from '@/overlays/form/FormSelectField'
import { getCateByPriority, type SupportFormValues } from '../../model/support'
import type { Choices } from '../../queries/supportQueries'
import { TryAgain } from '../TryAgain'

type Props<Item> = {
  control: Control<SupportFormValues>
  name: 'category' | 'subCategory' | 'requestType'
  title: TextKey
  choices: Choices<Item>
  onPicked?: (item: Item) => void
}

/** A drop-down for the category, subcategory or type of a request. */
export function SupportSelect<Item extends SupportSubCategory>(props: Props<Item>) {
  const { control, name, title, choices, onPicked } = props
  const language = useLanguage() as AppLanguageCode
  const nameOf = (item: Item) => getCateByPriority(item, language)?.displayName ?? ''
  const describe = (item: Item) => getCateByPriority(item, language)?.description ?? ''
  return (
    <View>
      <FormSelectField
        isRequired
        control={control}
        name={name}
        title={title}
        items={choices.data}
        id={({ id }) => String(id)}
        label={nameOf}
        desc={describe}
        searched={(item) => `${nameOf(item)}\n${describe(item)}`}
        searchPlaceholder="general.search"
        isLoading={choices.isLoading}
        onPicked={onPicked}
      />
      {choices.isError ? <TryAgain onPress={choices.refetch} /> : null}
    </View>
  )
}
