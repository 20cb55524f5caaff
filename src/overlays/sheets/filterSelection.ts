import type { UseQueryOptions } from '@tanstack/react-query'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'

/** One section that a list can be filtered by, with what is chosen in it. */
export type FilterDescriptor = {
  /** Translation key or ready text. */
  title: string
  /** Label of the section's chip while everything or several options are chosen. */
  sectionHolder?: string
  currentOptionList: FilterOption[]
  /** What brings the options, for a sheet that opens before there are any. */
  source?: UseQueryOptions<FilterOption[], Error, FilterOption[], any>
  currentOption: FilterOption[]
  /** What the reset chooses. */
  defaultOption?: FilterOption
  isMultiSelect?: boolean
  searchEnable?: boolean
  searchPlaceHolder?: string
  onChange?: (selection: FilterOption[]) => void
}

export const holds = (selection: FilterOption[], option: FilterOption) =>
  selection.some(({ id }) => id === option.id)

/** The selection after a press on an option. "All" never stands beside others. */
export function pressOption(selection: FilterOption[], option: FilterOption, isMultiSelect = false) {
  if (!isMultiSelect || option.id === ALL_TAG.id || holds(selection, ALL_TAG)) return [option]
  return holds(selection, option) ? selection.filter(({ id }) => id !== option.id) : [...selection, option]
}

/** Compares the keys themselves, not their translations, and ids that are texts. */
export function searchOptions(options: FilterOption[], text: string) {
  const searched = text.toLowerCase()
  return options.filter(
    ({ displayName, id }) =>
      displayName.toLowerCase().includes(searched) ||
      (typeof id === 'string' && id.toLowerCase().includes(searched)),
  )
}
