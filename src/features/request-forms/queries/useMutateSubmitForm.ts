import { type LeaveForm, toAbsence } from '../model/absence'
import { EFormService } from '../services/EFormService'
import { useSendRequest } from './useSendRequest'

const send = (values: LeaveForm) =>
  EFormService.submitLeaveRequest({ leaveTypeCode: values.leaveType.code, ...toAbsence(values) })

/** Sends a leave request. */
export const useMutateSubmitForm = (options: Parameters<typeof useSendRequest>[1]) =>
  useSendRequest(send, options)
