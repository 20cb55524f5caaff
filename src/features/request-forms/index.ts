// What other features may use of the request forms.
export type {
  AssetSubmission,
  AssetTransfer,
  DateRange,
  LeaveTypeOption,
  SentAsset,
  ShiftMap,
  SupportFile,
  SupportSubmission,
  WfhSubmission,
} from './model/eform'
export { useQueryLeaveSchedule } from './queries/useQueryLeaveSchedule'
export { EFormService } from './services/EFormService'
