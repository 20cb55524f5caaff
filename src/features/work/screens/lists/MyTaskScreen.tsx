import { memo, useCallback } from 'react'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { runAfterInteractions } from '@/platform/interactions'
import { TaskItem } from '../../components/TaskItem'
import type { TaskRecord } from '../../model/TaskRecord'
import { useMyTasks } from '../../queries/useTaskPages'
import { WorkList } from './WorkList'

const showDetail = ({ id }: TaskRecord, imageIndex?: number) =>
  void runAfterInteractions(() => navigate('taskDetail', { id: String(id), imageIndex }))

const showProfile = (domain: string) => {
  if (domain) navigate('userDetail', { domain })
}

const TaskRow = memo(function TaskRow({ item }: { item: TaskRecord }) {
  const { id } = item
  const act = useCallback(
    (triggerAction: string) =>
      void runAfterInteractions(() => navigate('taskDetail', { id: String(id), triggerAction })),
    [id],
  )
  return <TaskItem item={item} onShowDetail={showDetail} onShowProfile={showProfile} onTriggerAction={act} />
})

const renderItem = ({ item }: RowInfo<TaskRecord>) => <TaskRow item={item} />

/** What waits for the signed-in person, and what they have handled. */
export default function MyTaskScreen() {
  return (
    <WorkList
      side="tasks"
      useTasks={useMyTasks}
      renderItem={renderItem}
      events={['doneActionTask']}
      testID={TestIDs.work.myTask.screen}
    />
  )
}
