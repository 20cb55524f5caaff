import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { TaskRow } from '../../components/TaskRow'
import type { TaskRecord } from '../../model/TaskRecord'
import { useMyTasks } from '../../queries/useTaskPages'
import { WorkList } from './WorkList'

const renderItem = ({ item }: RowInfo<TaskRecord>) => <TaskRow item={item} />

/** The tasks that the signed-in user has to act on, or has acted on. */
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
