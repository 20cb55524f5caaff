import { ErrorView } from '@/design-system/feedback/ErrorView'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { navigate } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { TaskActionForm } from '../../components/TaskActionForm'
import { TaskDetailSkeleton } from '../../components/TaskDetailSkeleton'
import { useQueryTaskDetail } from '../../queries/useTaskDetail'
import { WorkDetail } from './WorkDetail'

type Props = { route: { params?: Partial<RouteParams['taskDetail']> } }

/** The detail screen of a task, for the user who has to act on it. */
export default function TaskDetail({ route }: Props) {
  const { id, imageIndex, triggerAction } = route.params ?? {}
  const query = useQueryTaskDetail(String(id ?? ''))
  const { refetch, isWaiting } = query
  useEventEmitter('doneActionTask', () => void refetch(), [refetch])
  return (
    <WorkDetail
      // Remount if the same screen shows another record.
      key={id}
      query={query}
      imageIndex={imageIndex}
      testID={TestIDs.taskDetail.screen}
      onPressCreator={(domain) => navigate('userDetail', { domain })}
      itemRoute="itemDetail"
      purchaseRoute="purchaseItemDetail"
      placeholder={
        id && isWaiting ? (
          <TaskDetailSkeleton testID={TestIDs.taskDetail.screen} />
        ) : (
          <ErrorView.Empty
            testID={TestIDs.taskDetail.screen}
            desc="work.taskDeleted"
            style={{ paddingTop: responsiveHeight(140) }}
          />
        )
      }
      renderActions={(task) => <TaskActionForm task={task} initAction={triggerAction} />}
    />
  )
}
