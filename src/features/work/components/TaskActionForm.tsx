import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'
import type { TaskRecord } from '../model/TaskRecord'
import { useSpentParams } from '../screens/useSpentParams'
import { type ActionCode, type BarSlot, barOf, canStart } from '../services/offeredActions'
import { ActionForm } from './actions/ActionForm'
import { useTaskActions } from './actions/useTaskActions'
import { ActedStatus } from './parts/ActedStatus'

export type TaskActionFormProps = {
  task: TaskRecord
  /** A press on the count of comments. */
  showDetail?: () => void
  /** On a card, actions are only reported. */
  onPressAction?: (code: ActionCode) => void
  /** An action chosen on a card, to start with. */
  initAction?: string
}

/** What the signed-in person can do with a task. */
export const TaskActionForm = observer(function TaskActionForm(props: TaskActionFormProps) {
  const { task, showDetail, onPressAction } = props
  const account = useStores().userStore.selfDomain
  const slots = barOf(task, account)
  if (!onPressAction && account) return <ActingForm {...props} slots={slots} account={account} />
  return slots && onPressAction ? (
    <ActionForm task={task} slots={slots} onAction={onPressAction} onPress={showDetail} />
  ) : (
    <NothingToDo {...props} />
  )
})

const NothingToDo = ({ task, showDetail }: TaskActionFormProps) => (
  <ActedStatus
    totalComment={task.taskHistories?.length ?? 0}
    status={task.status.value}
    taskActionType={task.taskAction.value}
    onPress={showDetail}
  />
)

type ActingFormProps = TaskActionFormProps & { slots?: BarSlot[]; account: string }

/** On a detail the actions are run here, first of all the one that it was opened for. */
const ActingForm = observer(function ActingForm(props: ActingFormProps) {
  const { task, slots, account, initAction, showDetail } = props
  const { running, start } = useTaskActions(task)
  const spend = useSpentParams()

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, however often the task is loaded anew
  useEffect(() => {
    if (!initAction) return undefined
    // An address can ask for anything: only what the person could press right now is done.
    const isOffered = task.assignTo.domain && canStart(task, initAction, account)
    if (isOffered && !running.length) start(initAction)
    return spend({ triggerAction: undefined })
  }, [initAction])

  return slots ? (
    <ActionForm task={task} slots={slots} running={running} onAction={start} onPress={showDetail} />
  ) : (
    <NothingToDo {...props} />
  )
})
