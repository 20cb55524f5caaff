import type { UseQueryOptions } from '@tanstack/react-query'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { foldForSearch } from '@/foundation/helpers/plainText'

/** One filter section of a list, with its selected options. */
export type FilterDescriptor = {
  /** Translation key or ready text. */
  title: string
  /** Label of the section's chip while everything or several options are chosen. */
  sectionHolder?: string
  currentOptionList: FilterOption[]
  /** Query for the options, for a sheet that opens before they have loaded. */
  source?: UseQueryOptions<FilterOption[], Error, FilterOption[], any>
  currentOption: FilterOption[]
  /** The option that Reset selects. */
  defaultOption?: FilterOption
  isMultiSelect?: boolean
  searchEnable?: boolean
  searchPlaceHolder?: string
  onChange?: (selection: FilterOption[]) => void
}

export const holds = (selection: FilterOption[], option: FilterOption) =>
  selection.some(({ id }) => id === option.id)

/** Returns the selection after a press on an option. "All" is never selected together with other options. */
export function pressOption(selection: FilterOption[], option: FilterOption, isMultiSelect = false) {
  if (!isMultiSelect || option.id === ALL_TAG.id || holds(selection, ALL_TAG)) return [option]
  return holds(selection, option) ? selection.filter(({ id }) => id !== option.id) : [...selection, option]
}

/** Searches the translation keys, not the translated names, and ids that are strings. */
export function searchOptions(options: FilterOption[], text: string) {
  const searched = foldForSearch(text)
  return options.filter(
    ({ displayName, id }) =>
      foldForSearch(displayName).includes(searched) ||
      (typeof id === 'string' && foldForSearch(id).includes(searched)),
  )
}
