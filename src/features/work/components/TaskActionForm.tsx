import type { TaskRecord } from '../model/TaskRecord'
import { ActedStatus } from './parts/ActedStatus'

export type TaskActionFormProps = {
  task: TaskRecord
  /** A press on the count of comments. */
  showDetail?: () => void
  /** On a card, actions are only reported. */
  onPressAction?: (code: string) => void
  /** An action chosen on a card, to start with. */
  initAction?: string
}

/** What the signed-in person can do with a task. */
export const TaskActionForm = ({ task, showDetail }: TaskActionFormProps) => (
  <ActedStatus
    totalComment={task.taskHistories?.length ?? 0}
    status={task.status.value}
    taskActionType={task.taskAction.value}
    onPress={showDetail}
  />
)
