import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import { useQueryAllOffice } from '../../queries/useQueryAllOffice'
import { useController } from './useController'

/** Selects the office whose services are shown. The default is the user's own office. */
export const FilterHeader = observer(function FilterHeader() {
  const { state, updateCurrentOffice } = useController()
  const { data: offices } = useQueryAllOffice()
  const ownOffice = useStores().userStore.profile?.office

  // biome-ignore lint/correctness/useExhaustiveDependencies: only new data resets the user's choice
  useEffect(() => {
    const own = offices?.find(({ displayName }) => displayName === ownOffice)
    if (own) updateCurrentOffice([own])
  }, [offices, ownOffice])

  if (!offices?.length) return null
  return (
    <FilterHorizontalBar
      data={[
        {
          title: 'profile.office',
          sectionHolder: 'profile.office',
          currentOptionList: offices,
          currentOption: state.currentOffice,
          defaultOption: offices[0],
          onChange: updateCurrentOffice,
        },
      ]}
    />
  )
})
