import { useMemo, useState } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import type { TaskRecord } from '@/features/work'
import { RequestItem } from '@/features/work/components'
import { ALL_TAG, OPEN_TAG, WORK_FILTER_STATUS } from '@/foundation/constants/AppConstants'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import type { SupportRequestFilter } from '../../model/SupportRequests'
import {
  providersQuery,
  supportTypesQuery,
  useQuerySupportProvider,
  useQuerySupportRequest,
  useQuerySupportTypes,
} from '../../queries/useQuerySupportRequest'
import { listStyles } from '../listParts'

const ALL = { type: [ALL_TAG], provider: [ALL_TAG] }
const STATUSES = Object.values(WORK_FILTER_STATUS)

const skeleton = <Skeleton.List amount={3} separatorSize="small" template={<Skeleton.Task />} />
const keyOf = ({ id }: TaskRecord, index: number) => `${id}-${index}`
const renderItem = ({ item }: RowInfo<TaskRecord>) => <RequestItem data={item} />

/** The user's own requests to the support centre. */
export default function Requests() {
  const [filter, setFilter] = useState<SupportRequestFilter>({ status: [OPEN_TAG], ...ALL })
  const { data: types = [] } = useQuerySupportTypes()
  const { data: providers = [] } = useQuerySupportProvider()
  const requests = useQuerySupportRequest(filter)
  useRefetchOnFocus(eformQueryKeys.supportRequest._def)

  const sections = useMemo(
    () => [
      {
        title: 'work.status',
        sectionHolder: 'work.status',
        currentOptionList: STATUSES,
        currentOption: filter.status,
        defaultOption: OPEN_TAG,
        // Reset type and provider, because the new status may have no requests with the selected ones.
        onChange: (status: SupportRequestFilter['status']) => setFilter({ status, ...ALL }),
      },
      {
        title: 'general.type',
        sectionHolder: 'general.type',
        currentOptionList: types,
        source: supportTypesQuery,
        currentOption: filter.type,
        defaultOption: ALL_TAG,
        onChange: (type: SupportRequestFilter['type']) => setFilter((current) => ({ ...current, type })),
      },
      {
        title: 'general.provider',
        sectionHolder: 'general.provider',
        currentOptionList: providers,
        source: providersQuery,
        currentOption: filter.provider,
        defaultOption: ALL_TAG,
        onChange: (provider: SupportRequestFilter['provider']) =>
          setFilter((current) => ({ ...current, provider })),
      },
    ],
    [filter, types, providers],
  )

  return (
    <ScreenRootView
      testID={TestIDs.supportCenter.request.screen}
      transparentBackground
      onRefresh={requests.refresh}
    >
      <FilterHorizontalBar data={sections} />
      <FlatList
        {...listOf(requests)}
        renderItem={renderItem}
        keyExtractor={keyOf}
        ListSkeletonComponent={skeleton}
        emptyListMessage="general.youCaughtUp"
        separatorSize="small"
        onEndReachedThreshold={0.5}
        contentContainerStyle={requests.rows.length > 0 && listStyles.reach}
        estimatedItemSize={420}
      />
    </ScreenRootView>
  )
}
