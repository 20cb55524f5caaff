import { useRoute } from '@react-navigation/native'
import { observable, runInAction } from 'mobx'
import { useEffect, useRef } from 'react'
import { translate } from '@/design-system/text/translate'
import { emitDoneActionTask } from '@/foundation/events/emitDoneActionTask'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { navigate, pop } from '@/foundation/navigation/navigationService'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentSession } from '@/foundation/state/session'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { hideBottomSheet, showActionStatus, showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { ActionStatusOptions } from '@/overlays/hosts/types'
import { runAfterInteractions } from '@/platform/interactions'
import type { TaskRecord } from '../../model/TaskRecord'
import { showHandled } from '../../queries/cachedTasks'
import { type ActionCode, canStart, isSenderOf, type NotedAction } from '../../services/offeredActions'
import { screenInFront, visitOf } from '../../services/screenInFront'
import { showQrCode } from '../../services/showQrCode'
import { WorkServices } from '../../services/WorkServices'
import type { TaskActionSheetProps } from '../../sheets/TaskActionSheet'
import { showCancelWarning } from './showCancelWarning'

type Note = { taskId: number; note: string; delegateDomain?: string }

/** "too late" if the carrier already has the parcel that the user wants to cancel. */
type Outcome = boolean | 'too late'

const REQUESTS: Record<NotedAction, (note: Note) => Promise<Outcome>> = {
  APPROVE: ({ taskId, note }) => WorkServices.approveTask({ taskId, note }),
  // The back end treats the confirmed receipt of a parcel as an approval.
  RECEIVED: ({ taskId, note }) => WorkServices.approveTask({ taskId, note }),
  REJECT: ({ taskId, note }) => WorkServices.rejectTask({ taskId, note }),
  DELEGATE: async ({ delegateDomain, ...note }) =>
    delegateDomain ? WorkServices.delegateTask({ ...note, delegateDomain }) : false,
  async CANCEL({ taskId, note }) {
    const { success, status: isTooLate } = await WorkServices.cancelTask({ taskID: taskId, note })
    return isTooLate ? 'too late' : success
  },
}

const EXPENSE_FORMS = {
  APPROVE: 'expenseApproveForm',
  REJECT: 'expenseRejectForm',
  DELEGATE: 'expenseDelegateForm',
} as const

/**
 * The actions in progress, by task id. Kept outside the component, so that a user who leaves and returns
 * before the response cannot start an action again.
 */
const runningActions = observable.map<number, readonly ActionCode[]>()

const change = (id: number, by: (actions: readonly ActionCode[]) => readonly ActionCode[]) =>
  runInAction(() => runningActions.set(id, by(runningActions.get(id) ?? [])))

/** Without this message, the new status would look like the result of the user's action. */
const tellHandled = () => showSnackBar({ txMessage: 'work.alreadyHandled' })

/**
 * Returns a function that opens the sheet for an action's note. Closes the sheet, with a message, if the task
 * is reloaded and no longer offers the action, for example because another user has acted first.
 */
function useNoteSheet(task: TaskRecord, account: string) {
  const latest = useRef(task)
  const asked = useRef<NotedAction>(undefined)
  const forget = () => {
    asked.current = undefined
  }
  useEffect(() => {
    latest.current = task
    if (!asked.current || canStart(task, asked.current, account)) return
    asked.current = undefined
    hideBottomSheet()
    tellHandled()
  }, [task, account])

  return (props: TaskActionSheetProps) =>
    void runAfterInteractions(() => {
      if (!canStart(latest.current, props.actionType, account)) return tellHandled()
      asked.current = props.actionType
      const onSubmit: TaskActionSheetProps['onSubmit'] = (note, delegateDomain) => {
        forget()
        props.onSubmit(note, delegateDomain)
      }
      showBottomSheet('taskAction', {
        props: { ...props, onSubmit },
        options: { enableGestureHandler: false, ignoresEarlyTaps: true, onClose: forget },
      })
    })
}

/**
 * Runs the actions of a task's detail screen. An observer that reads `running` re-renders when it changes.
 */
export function useTaskActions(task: TaskRecord, account: string) {
  const { id, RequestID, taskService } = task
  const { expenseStore } = useStores()
  const visit = visitOf(useRoute())
  const showNoteSheet = useNoteSheet(task, account)
  /** The notes of failed actions. The next try starts with the same note. */
  const unsent = useRef<Partial<Record<NotedAction, string>>>({})
  /** Whether the user is still on this screen when a response arrives. */
  const isInFront = () => screenInFront() === visit

  // Update the lists at once: the back end does so with a delay, and until then they would offer the task
  // again.
  const expenseId = taskService.type === 'EXPENSE' ? Number(RequestID?.Value) : undefined
  useEventEmitter('expenseDecided', (decided) => decided === expenseId && showHandled(id), [expenseId, id])

  /** The action's button shows a loading indicator until `work` has ended. */
  const run = (action: ActionCode, work: () => Promise<void>) => {
    change(id, (actions) => [...actions, action])
    void runAfterInteractions(async () => {
      try {
        await work()
      } finally {
        runAfterInteractions(() => change(id, (actions) => actions.filter((other) => other !== action)))
      }
    })
  }

  /** The result page covers the whole app, so a user who has left this screen only gets a short message. */
  const tell = (status: 'success' | 'fail' | 'warning', txMessage: TextKey, more?: ActionStatusOptions) => {
    if (!isInFront()) return showSnackBar({ txMessage })
    hideBottomSheet()
    return showActionStatus({ status, description: translate(txMessage), ...more })
  }

  /** `fresh` is the task after the failed action, if it could be loaded. */
  const explainFailure = (action: NotedAction, isTooLate: boolean, fresh?: TaskRecord) => {
    // The carrier has the parcel, unless the user has cancelled it on another device.
    if (isTooLate && !fresh?.status.value?.startsWith('cancel')) {
      return isInFront() ? showCancelWarning() : showSnackBar({ txMessage: 'work.cancelWarning' })
    }
    if (!fresh || canStart(fresh, action, account)) return tell('fail', 'work.somethingWentWrong')
    // Another user has acted first.
    return tell('warning', 'work.alreadyHandled', {
      title: translate('work.alreadyHandled'),
      description: translate('work.taskStatus', {
        context: fresh.status.value,
        defaultValue: fresh.status.displayName,
      }),
    })
  }

  const send = async (action: NotedAction, note: Note) => {
    const session = currentSession()
    const outcome = await REQUESTS[action](note)
    if (currentSession() !== session) return
    unsent.current[action] = outcome === true ? undefined : note.note
    if (outcome !== true) {
      const fresh = await WorkServices.getTaskDetail({ id: String(id) }).catch(() => undefined)
      if (currentSession() !== session) return
      const { taskDetail, myTasks, myForms } = workQueryKeys
      for (const queryKey of [taskDetail(String(id)).queryKey, myTasks._def, myForms._def]) {
        void queryClient.invalidateQueries({ queryKey })
      }
      return explainFailure(action, outcome === 'too late', fresh)
    }
    showHandled(id)
    tell('success', 'work.messageTask.inQueueProcessing', {
      allowGoBack: false,
      // The browser's back button may already have closed the detail screen below the result page.
      onConfirm: () => isInFront() && pop(),
    })
    await emitDoneActionTask()
  }

  const askForNote = (action: NotedAction) => {
    // The submit button can be pressed again while the sheet slides out.
    let isSent = false
    const isSender = isSenderOf(task, account)
    showNoteSheet({
      actionType: action,
      taskId: isSender ? String(id) : String(RequestID?.Value ?? ''),
      initialNote: unsent.current[action],
      onSubmit: (note, delegateDomain) => {
        if (isSent) return
        isSent = true
        hideBottomSheet()
        run(action, () => send(action, { taskId: id, note, delegateDomain }))
      },
    })
  }

  const decideExpense = (action: keyof typeof EXPENSE_FORMS) => {
    if (!expenseId) return
    run(action, async () => {
      await expenseStore.fetchTransactionDetail(expenseId)
      if (isInFront()) navigate(EXPENSE_FORMS[action], { id: expenseId, fromWork: true })
    })
  }

  const start = (action: ActionCode) => {
    if (action === 'QRCODE') void showQrCode(String(id))
    else if (action === 'EDIT') navigate('shippingForm', { mode: 'edit', taskId: id })
    else if (taskService.type === 'EXPENSE' && action in EXPENSE_FORMS) {
      decideExpense(action as keyof typeof EXPENSE_FORMS)
    } else askForNote(action)
  }
  return { running: runningActions.get(id) ?? [], start }
}
