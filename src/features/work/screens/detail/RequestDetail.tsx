import { ErrorView } from '@/design-system/feedback/ErrorView'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { goBack, navigate } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { ActionStatusBar } from '../../components/parts/ActionStatusBar'
import { TaskActionForm } from '../../components/TaskActionForm'
import { TaskDetailSkeleton } from '../../components/TaskDetailSkeleton'
import { useQueryRequestDetail } from '../../queries/useTaskDetail'
import { isPostal } from '../../services/display'
import { cancelDraft, resubmitDraft } from '../../services/draftActions'
import { WorkDetail } from './WorkDetail'

type Props = { route: { params?: Partial<RouteParams['requestDetail']> } }

/** The detail screen of a request, for the user who submitted it. */
export default function RequestDetail({ route }: Props) {
  const { id, imageIndex, triggerAction } = route.params ?? {}
  const query = useQueryRequestDetail(String(id ?? ''))
  const { refetch, isWaiting } = query
  useEventEmitter('doneActionTask', () => void refetch(), [refetch])
  return (
    <WorkDetail
      // Remount if the same screen shows another record.
      key={id}
      query={query}
      imageIndex={imageIndex}
      testID={TestIDs.requestDetail.screen}
      onPressCreator={(domain) => domain && navigate('userDetail', { domain })}
      itemRoute="requestItemDetail"
      purchaseRoute="requestPurchaseItemDetail"
      placeholder={isWaiting ? <TaskDetailSkeleton /> : <ErrorView.Empty desc="work.requestDeleted" />}
      renderActions={(request) =>
        isPostal(request) ? (
          <TaskActionForm task={request} initAction={triggerAction} />
        ) : (
          <ActionStatusBar
            data={request}
            onResubmit={() => resubmitDraft(request)}
            cancelResubmit={() => cancelDraft(request, goBack)}
          />
        )
      }
    />
  )
}
