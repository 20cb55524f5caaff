import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'
import type { TaskRecord } from '../model/TaskRecord'
import { useClearParams } from '../screens/useClearParams'
import { type ActionCode, type BarSlot, barOf, canStart } from '../services/offeredActions'
import { ActionForm } from './actions/ActionForm'
import { useTaskActions } from './actions/useTaskActions'
import { ActedStatus } from './parts/ActedStatus'

export type TaskActionFormProps = {
  task: TaskRecord
  /** Called for a press on the number of comments. */
  showDetail?: () => void
  /** Set on cards: they pass actions to this callback instead of running them. */
  onPressAction?: (code: ActionCode) => void
  /** The code of an action that was pressed on a card, to start at once. */
  initAction?: string
}

/** The signed-in user's actions on a task. */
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

/** For detail screens: runs the actions, and starts `initAction` at once. */
const ActingForm = observer(function ActingForm(props: ActingFormProps) {
  const { task, slots, account, initAction, showDetail } = props
  const { running, start } = useTaskActions(task, account)
  const spend = useClearParams()

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, even if the task is reloaded
  useEffect(() => {
    if (!initAction) return undefined
    // The list can be outdated, so start the action only if the user could press its button now.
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
