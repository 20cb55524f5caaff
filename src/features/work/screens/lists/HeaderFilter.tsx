import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { ALL_TAG, type FilterOption, OPEN_TAG, WORK_FILTER_STATUS } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import type { FilterDescriptor } from '@/overlays/sheets/filterSelection'
import type { WorkSide } from '../../model/WorkStore'
import { mapServiceNameToFilterTag } from '../../services/WorkHelper'

const statuses: FilterOption[] = Object.values(WORK_FILTER_STATUS)

/** The status and service filters above a list of the work tab. */
export const HeaderFilter = observer(function HeaderFilter({ side }: { side: WorkSide }) {
  // Re-render when the language changes, because the names of the services are translated.
  useLanguage()
  const { workStore } = useStores()
  const { status, category } = workStore.filterOf(side)
  const services = workStore.servicesOf(side)

  useFocusEffect(useCallback(() => workStore.renewServices(side), [workStore, side]))

  const names = services.map((service) => mapServiceNameToFilterTag(service))
  const categories = names.length > 1 ? [ALL_TAG, ...names] : names
  const sections: FilterDescriptor[] = [
    {
      title: 'work.status',
      sectionHolder: 'work.status',
      currentOptionList: statuses,
      currentOption: [statuses.find(({ id }) => id === status) ?? ALL_TAG],
      defaultOption: OPEN_TAG,
      onChange: ([option]) => workStore.changeStatus(side, option.id),
    },
  ]
  if (categories.length > 0) {
    sections.push({
      title: 'work.categories',
      sectionHolder: 'work.categories',
      currentOptionList: categories,
      currentOption: [category ? mapServiceNameToFilterTag(category) : ALL_TAG],
      defaultOption: categories[0],
      onChange: ([option]) => workStore.chooseService(side, Number(option.id)),
    })
  }
  return <FilterHorizontalBar data={sections} />
})
