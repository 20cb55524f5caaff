import type { TaskRecord } from '../model/TaskRecord'
import { isPostal } from './display'
import { readJsonList } from './readJson'

/** Actions that ask for a note before they run. */
export type NotedAction = 'APPROVE' | 'REJECT' | 'DELEGATE' | 'RECEIVED' | 'CANCEL'
export type ActionCode = NotedAction | 'QRCODE' | 'EDIT'

/**
 * One part of the action bar: a button, the link to the system in which the task is done, or empty space with
 * this `flex` value.
 */
export type BarSlot = ActionCode | 'DO_TASK' | number

/** Compares accounts in any letter case, because a delegation sends the colleague's in lower case. */
export const isSameAccount = (one?: string | null, other?: string | null) =>
  one?.toLowerCase() === other?.toLowerCase()

/**
 * Whether the account is the sender of a parcel. An assignee can only receive it, even if they also created
 * the request.
 */
export const isSenderOf = (task: TaskRecord, account: string) =>
  isPostal(task) &&
  isSameAccount(task.creator.domain, account) &&
  !isSameAccount(task.assignTo.domain, account)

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

/** The parts of the action bar below a task. Undefined if the account cannot act on the task. */
export function barOf(task: TaskRecord, account?: string): BarSlot[] | undefined {
  if (!account || !task.hasActionTask) return undefined
  const isSender = isSenderOf(task, account)
  if (!isSameAccount(task.assignTo.domain, account) && !isSender) return undefined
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

/** A parcel has no QR code until the post room has accepted the request. */
export const isLocked = (task: TaskRecord, action: BarSlot) =>
  action === 'QRCODE' && isPostal(task) && task.status.value === 'processing'

/** Whether the action may start: the action bar must offer it at this moment. */
export const canStart = (task: TaskRecord, action: string, account?: string): action is ActionCode =>
  action !== 'DO_TASK' &&
  Boolean(barOf(task, account)?.includes(action as ActionCode)) &&
  !isLocked(task, action as ActionCode)
