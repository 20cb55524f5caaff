import { type AbsenceForm, type LeaveForm, toAbsence } from '../model/absence'
import { EFormService } from '../services/EFormService'
import { type RequestOptions, useSendRequest } from './useSendRequest'

const sendLeave = (values: LeaveForm) =>
  EFormService.submitLeaveRequest({ leaveTypeCode: values.leaveType.code, ...toAbsence(values) })
const sendHomeOffice = (values: AbsenceForm) => EFormService.submitWFHRequest(toAbsence(values))

/** Sends a leave request. */
export const useMutateSubmitForm = (options: RequestOptions) => useSendRequest(sendLeave, options)

/** Sends a request to work from home. */
export const useMutateSubmitWfhForm = (options: RequestOptions) => useSendRequest(sendHomeOffice, options)
