// What other features may import.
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
