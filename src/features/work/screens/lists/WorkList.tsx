import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactElement, useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import { useTabPress } from '@/design-system/lists/useTabPress'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { TAB_BAR_REACH } from '@/design-system/theme/tokens'
import type { EventName } from '@/foundation/events/appEvents'
import { useMultiEventEmitter } from '@/foundation/events/useMultiEventEmitter'
import { isCovered } from '@/foundation/hooks/useCover'
import { DOUBLE_TAP_MS } from '@/foundation/hooks/usePressBeside'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { useStores } from '@/foundation/state/useStores'
import { tapGuard } from '@/platform/second-tap'
import type { TaskRecord } from '../../model/TaskRecord'
import type { WorkSide } from '../../model/WorkStore'
import type { useMyTasks } from '../../queries/useTaskPages'
import { HeaderFilter } from './HeaderFilter'
import { useFilterParams } from './useFilterParams'

type WorkListProps = {
  side: WorkSide
  useTasks: typeof useMyTasks
  renderItem: (row: RowInfo<TaskRecord>) => ReactElement
  /** Events that reload the list. */
  events: EventName[]
  testID: string
}

const LISTS: Record<WorkSide, readonly unknown[]> = {
  tasks: workQueryKeys.myTasks._def,
  requests: workQueryKeys.myForms._def,
}

const skeleton = <Skeleton.List amount={5} separatorSize="small" template={<Skeleton.Task />} />
const keyOf = ({ uniqueId }: TaskRecord, index: number) => `${uniqueId}-${index}`
/** Cards of the same service have the same layout, so the list can reuse their views. */
const kindOf = ({ taskService }: TaskRecord) => taskService.type

/** The list of the signed-in user's tasks or requests, below its filters. */
export const WorkList = observer(function WorkList(props: WorkListProps) {
  const { side, useTasks, renderItem, events, testID } = props
  const { workStore } = useStores()
  useFilterParams(side)
  const { status, category } = workStore.filterOf(side)
  // An only service is selected automatically. As a filter it would hide new records of other services.
  const serviceID = workStore.servicesOf(side).length === 1 ? undefined : category?.ID

  const tasks = useTasks({ status, serviceID })
  const { refresh } = tasks
  const reload = useCallback(() => {
    refresh()
    workStore.renewServices(side)
  }, [refresh, workStore, side])
  const { ref, onScroll, jumpToTop } = useTabPress(reload)

  // biome-ignore lint/correctness/useExhaustiveDependencies: scroll to the top when the filter changes
  useEffect(jumpToTop, [status, serviceID])
  useRefetchOnFocus(LISTS[side])
  const navigation = useNavigation()
  const { rows } = tasks
  const rowsBefore = useRef(rows)
  // A record that comes or goes moves those below it. A tap on its way would then press "Approve" on another one.
  useLayoutEffect(() => {
    const before = rowsBefore.current
    rowsBefore.current = rows
    const hasMoved = rows.some(({ uniqueId }, i) => i < before.length && before[i].uniqueId !== uniqueId)
    if (hasMoved && navigation.isFocused() && !isCovered()) {
      tapGuard.ignoreTaps(DOUBLE_TAP_MS, performance.now())
    }
  }, [rows, navigation])
  useMultiEventEmitter(events, () => {
    const queryKey = LISTS[side]
    // If a list has no data yet, `invalidateQueries` keeps its running request, whose response may be older than
    // the event.
    void queryClient.cancelQueries(
      { queryKey, predicate: ({ state }) => !state.data },
      { silent: true, revert: false },
    )
    // Also marks the lists with other filters as stale, so that they reload when the user selects them.
    void queryClient.invalidateQueries({ queryKey })
    workStore.renewServices(side)
  }, [workStore, side])

  return (
    <ScreenRootView testID={testID} transparentBackground onRefresh={() => workStore.resetFilter(side)}>
      <HeaderFilter side={side} />
      <FlatList
        ref={ref}
        {...listOf({ ...tasks, refresh: reload })}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={kindOf}
        ListSkeletonComponent={skeleton}
        emptyListMessage="general.youCaughtUp"
        separatorSize="small"
        onEndReachedThreshold={2.5}
        // The empty view needs no padding: it fills the space down to the tab bar.
        contentContainerStyle={tasks.rows.length > 0 ? styles.content : undefined}
        estimatedItemSize={420}
        onScroll={onScroll}
      />
    </ScreenRootView>
  )
})

const styles = StyleSheet.create({
  content: { paddingBottom: TAB_BAR_REACH },
})
