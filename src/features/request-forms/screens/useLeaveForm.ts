import { useEffect, useRef } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import type { TaskRecord } from '@/features/work'
import { type LeaveForm, openAbsence } from '../model/absence'
import { followTypes, PLACEHOLDER_TYPE } from '../model/leaveTypes'
import { useQueryLeaveTypes } from '../queries/useQueryLeaveTypes'
import { useRequestedDays } from '../queries/useRequestedDays'

export const INITIAL_LEAVE_REQUEST = { leaveType: PLACEHOLDER_TYPE }

/** The state of the leave request form, with the leave types and the working days for the current choice. */
export function useLeaveForm(earlier?: Partial<TaskRecord>) {
  const form = useForm<LeaveForm>({
    mode: 'onChange',
    defaultValues: { ...INITIAL_LEAVE_REQUEST, ...openAbsence(earlier) },
  })
  const { control, getValues, resetField, setValue } = form
  const [leaveType, date] = useWatch({ control, name: ['leaveType', 'date'] })
  const types = useQueryLeaveTypes()
  const wasChosen = useRef(false)

  // The leave types are loaded again on each mount. A type that the user has already chosen stays, with its
  // new numbers.
  useEffect(() => {
    if (types.isPending || !types.data.length) return
    const chosen = wasChosen.current ? getValues('leaveType') : undefined
    const next = followTypes(types.data, chosen)
    if (next.code === chosen?.code) setValue('leaveType', next)
    else resetField('leaveType', { defaultValue: next })
  }, [types.data, types.isPending, getValues, resetField, setValue])

  const requested = useRequestedDays(date, leaveType, (days) =>
    resetField('holidays', { defaultValue: days }),
  )
  return {
    form,
    leaveType,
    types,
    requested,
    onTypePicked: () => {
      wasChosen.current = true
    },
  }
}
