import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form'
import type { StyleProp, ViewStyle } from 'react-native'
import { FormSelection } from '@/design-system/inputs/FormSelection'
import { translate } from '@/design-system/text/translate'
import { foldForSearch } from '@/foundation/helpers/plainText'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { keyboard } from '@/platform/keyboard'
import { showBottomSheet } from '../hosts/calls'

type Props<Values extends FieldValues, Name extends FieldPath<Values>, Item> = UseControllerProps<
  Values,
  Name
> & {
  title: TextKey
  /** The options. Without any, the field is disabled. */
  items: Item[]
  id: (item: Item) => string | number
  label: (item: Item) => string
  /** A second line, in the field and in the list. */
  desc?: (item: Item) => string | undefined
  placeholder?: TextKey
  /** If set, the list has a search box. The search ignores accents. */
  searchPlaceholder?: TextKey
  /** The text that the search looks through. Default: the label. */
  searched?: (item: Item) => string
  isRequired?: boolean
  isLoading?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Called after the form value has changed. */
  onPicked?: (item: Item) => void
}

/** A drop-down for react-hook-form. The user chooses an item in a sheet, and the item becomes the value. */
export function FormSelectField<Values extends FieldValues, Name extends FieldPath<Values>, Item>(
  props: Props<Values, Name, Item>,
) {
  const {
    control,
    name,
    rules,
    items,
    id,
    label,
    desc,
    searchPlaceholder,
    searched = label,
    onPicked,
  } = props
  const { field } = useController({ control, name, rules })
  useLanguage()
  const chosen: Item | null | undefined = field.value
  const title = translate(props.title)

  const open = () => {
    keyboard.dismiss()
    showBottomSheet('formSelection', {
      props: {
        formName: title,
        selectionListData: items,
        currentSelections: [chosen],
        name: label,
        desc,
        uniqueId: id,
        searchOptions: searchPlaceholder && {
          placeholder: translate(searchPlaceholder),
          validateSearchItem: (text: string, item: Item) =>
            foldForSearch(searched(item)).includes(foldForSearch(text)),
        },
        onFinishSelected: ([item]: Item[]) => {
          field.onChange(item)
          onPicked?.(item)
        },
      },
    })
  }
  return (
    <FormSelection
      title={title}
      isRequired={props.isRequired}
      name={chosen ? label(chosen) : undefined}
      desc={chosen ? desc?.(chosen) : undefined}
      placeHolder={props.placeholder && translate(props.placeholder)}
      isLoading={props.isLoading}
      disabled={props.disabled || props.isLoading || items.length === 0}
      containerStyle={props.containerStyle}
      onPress={open}
    />
  )
}
