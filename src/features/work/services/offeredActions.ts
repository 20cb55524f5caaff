import type { TaskRecord } from '../model/TaskRecord'
import { isPostal } from './display'
import { readJsonList } from './readJson'

/** What is confirmed with a note before it is done. */
export type NotedAction = 'APPROVE' | 'REJECT' | 'DELEGATE' | 'RECEIVED' | 'CANCEL'
export type ActionCode = NotedAction | 'QRCODE' | 'EDIT'

/** One button of the bar, the link to where the task is done, or room of so many parts. */
export type BarSlot = ActionCode | 'DO_TASK' | number

/** Whoever sends a parcel; as its assignee they only receive it. */
export const isSenderOf = (task: TaskRecord, account: string) =>
  isPostal(task) && task.creator.domain === account && task.assignTo.domain !== account

function parcelSlots(task: TaskRecord, isSender: boolean): BarSlot[] {
  if (isSender) return ['QRCODE', 'EDIT', 'CANCEL']
  if (task.IsActionReceive?.Value) return ['RECEIVED', 2]
  return task.IsActionDelegate?.Value ? ['DELEGATE', 2] : []
}

function expenseSlots({ FlowActions }: TaskRecord): BarSlot[] {
  const offered = readJsonList<string>(FlowActions?.Value)
  const slots: BarSlot[] = []
  if (offered.includes('approve')) slots.push('APPROVE')
  if (offered.includes('reject')) slots.push('REJECT')
  slots.push(offered.includes('delegate') ? 'DELEGATE' : 1)
  return slots
}

/** What a person can do with a task, as the bar below it shows it; nothing when it is not theirs to act on. */
export function barOf(task: TaskRecord, account?: string): BarSlot[] | undefined {
  if (!account || !task.hasActionTask) return undefined
  const isSender = isSenderOf(task, account)
  if (task.assignTo.domain !== account && !isSender) return undefined
  switch (task.taskService.type) {
    case 'ESign':
    case 'DIdiz':
      return ['DO_TASK']
    case 'AF':
      return parcelSlots(task, isSender)
    case 'EXPENSE':
      return expenseSlots(task)
    default:
      return ['APPROVE', 'REJECT', task.canDelegate ? 'DELEGATE' : 1]
  }
}

/** The code of a parcel cannot be had before the post room has taken up the request. */
export const isLocked = (task: TaskRecord, action: BarSlot) =>
  action === 'QRCODE' && isPostal(task) && task.status.value === 'processing'

/** Whether a link or a card may start the action: only what the bar offers right now. */
export const canStart = (task: TaskRecord, action: string, account?: string): action is ActionCode =>
  action !== 'DO_TASK' &&
  Boolean(barOf(task, account)?.includes(action as ActionCode)) &&
  !isLocked(task, action as ActionCode)
