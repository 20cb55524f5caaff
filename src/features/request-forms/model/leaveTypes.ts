import { translate } from '@/design-system/text/translate'
import type { LeaveTypeOption } from './eform'

/** The leave type of the form until the leave types have loaded. */
export const PLACEHOLDER_TYPE: LeaveTypeOption = {
  code: 'P',
  haveSocietyInsurance: false,
  leaves_taken: 0,
  remaining_leaves: 0,
  total_leaves: 0,
  unlimit: false,
  max_leaves: 0,
  leave_duration_mode: 'half',
}

export const labelLeaveType = ({ code }: LeaveTypeOption) =>
  translate('work.leaveTypeCode', { context: code })

/** The limits of a leave type, as the text below its name. */
export function mapDescriptionLeaveType(type: LeaveTypeOption): string | undefined {
  const { unlimit, max_leaves: count, leaves_taken, total_leaves } = type
  if (unlimit) return translate('work.leaveScreen.unlimitedRegistration')
  if (count > 0)
    return translate('work.leaveScreen.maximumRegistration', { count, leaves_taken, total_leaves })
  // `count` is below 0 if the user has taken more days than there are.
  if (count < 0 || total_leaves === 0) return type.desc ? translate('work.upToDay', { count: 0 }) : undefined
  return translate('work.leaveScreen.leaveExhausted', { leaves_taken, total_leaves })
}

/**
 * The leave type to select after the types have loaded: the chosen one with its new numbers, or the first.
 */
export const followTypes = (types: LeaveTypeOption[], chosen?: LeaveTypeOption) =>
  types.find(({ code }) => code === chosen?.code) ?? types[0]
