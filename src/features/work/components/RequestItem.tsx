import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TaskRecord } from '../model/TaskRecord'
import { isPostal } from '../services/display'
import { cancelDraft, resubmitDraft } from '../services/draftActions'
import { ActionStatusBar } from './parts/ActionStatusBar'
import { TaskActionForm } from './TaskActionForm'
import { WorkCard } from './WorkCard'

type RequestItemProps = {
  data: TaskRecord
  /** Called for the buttons of a parcel request. They do nothing without it. */
  onTriggerAction?: (code: string) => void
}

/** The card of a request, for the user who submitted it. */
export const RequestItem = memo(function RequestItem({ data, onTriggerAction }: RequestItemProps) {
  const showDetail = (imageIndex?: number) => navigate('requestDetail', { id: String(data.id), imageIndex })
  return (
    <WorkCard
      data={data}
      onPressCreator={() => navigate('userDetail', { domain: data.creator.domain?.toLowerCase() ?? '' })}
      onShowDetail={showDetail}
    >
      {data.taskService.type === 'AF' && isPostal(data) ? (
        <TaskActionForm
          task={data}
          showDetail={() => showDetail()}
          onPressAction={(code) => onTriggerAction?.(code)}
        />
      ) : (
        <ActionStatusBar
          data={data}
          onTouchChatIcon={() => showDetail()}
          onResubmit={() => resubmitDraft(data)}
          cancelResubmit={() => cancelDraft(data)}
        />
      )}
    </WorkCard>
  )
}, isEqual)
