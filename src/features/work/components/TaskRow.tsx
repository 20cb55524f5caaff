import { memo, useCallback } from 'react'
import { navigate } from '@/foundation/navigation/navigationService'
import { runAfterInteractions } from '@/platform/interactions'
import type { TaskRecord } from '../model/TaskRecord'
import { TaskItem } from './TaskItem'

const showDetail = ({ id }: TaskRecord, imageIndex?: number) =>
  void runAfterInteractions(() => navigate('taskDetail', { id: String(id), imageIndex }))

const showProfile = (domain: string) => {
  if (domain) navigate('userDetail', { domain })
}

/** A task in a list. Presses open its detail screen or the profile of its creator. */
export const TaskRow = memo(function TaskRow({ item }: { item: TaskRecord }) {
  const { id } = item
  const act = useCallback(
    (triggerAction: string) =>
      void runAfterInteractions(() => navigate('taskDetail', { id: String(id), triggerAction })),
    [id],
  )
  return <TaskItem item={item} onShowDetail={showDetail} onShowProfile={showProfile} onTriggerAction={act} />
})
