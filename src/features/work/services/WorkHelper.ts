import { translate } from '@/design-system/text/translate'
import type { FilterOption } from '@/foundation/constants/AppConstants'
import { crashReporter } from '@/platform/crash'
import type {
  NamedValue,
  ServerMeta,
  ServerTask,
  ServerTaskHistory,
  ServerTaskRow,
  ServerTaskService,
} from '../api/serverRecords'
import { type AssetField, TaskMetaTypeSupports, type TaskRecord, type Worded } from '../model/TaskRecord'
import { readJsonList, readJsonRecord } from './readJson'
import {
  getGreetingEsignForm,
  getGreetingEsignTask,
  getGreetingForms,
  getGreetingTask,
  getTitleTask,
  type TaskKind,
  translateTitleTask,
  translateTitleTaskString,
} from './taskTitles'

const OPEN_STATUSES = ['inprogress', 'open', 'processing']

/** For a task without a service. The app offers no actions on such a task. */
const UNKNOWN_SERVICE = { ID: 0, Name: '', DisplayName: '' }

const parse = (value: unknown) => (typeof value === 'string' ? JSON.parse(value) : value)

const getTaskAssetValueByKey = (pairs: AssetField[], key: string) =>
  pairs.find(({ Key }) => Key === key)?.Value ?? ''

/** Some services encode the list as JSON twice. */
const formatTaskAttachments = (meta: ServerMeta) => ({ ...meta, Value: parse(parse(meta.Value)) })

const formatTaskListAsset = (meta: ServerMeta) => ({
  ...meta,
  Value: (meta.Value ? (parse(meta.Value) as AssetField[][]) : []).map((fields) => {
    const asset = fields.filter(Boolean)
    const name =
      getTaskAssetValueByKey(asset, 'loai_san_pham') || getTaskAssetValueByKey(asset, 'ten_san_pham')
    return { name, asset }
  }),
})

const formatTaskAF = (meta: ServerMeta, value: unknown) => ({ ...meta, Value: Number(value) === 1 })
const formatTaskExpenseCycle = (meta: ServerMeta) => ({ ...meta, Value: parse(meta.Value) })
const formatTaskFlowActions = formatTaskExpenseCycle

const formatters: Record<string, ((meta: ServerMeta) => ServerMeta) | undefined> = {
  Attachments: formatTaskAttachments,
  Files: formatTaskAttachments,
  ListAsset: formatTaskListAsset,
  IsActionReceive: (meta) => formatTaskAF(meta, meta.Value),
  IsActionDelegate: (meta) => formatTaskAF(meta, meta.Value),
  ExpenseCycle: formatTaskExpenseCycle,
  FlowActions: formatTaskFlowActions,
}

/** Returns the fields by key. Reports and leaves out a field that cannot be read. */
function formatTaskMeta(metas: ServerMeta[]): Record<string, ServerMeta> {
  const result: Record<string, ServerMeta> = {}
  for (const meta of metas) {
    if (!Object.hasOwn(TaskMetaTypeSupports, meta.Key)) continue
    try {
      result[meta.Key === 'Files' ? 'Attachments' : meta.Key] = formatters[meta.Key]?.(meta) ?? meta
    } catch (error) {
      crashReporter.log(`Error when format task: ${meta.ID} - taskID - ${meta.TaskID}`)
      crashReporter.recordError(error as Error)
    }
  }
  return result
}

/** Falls back to the code if there is no display name, because translations need a default text. */
const worded = (named?: Partial<NamedValue> | null): Worded => ({
  value: named?.Name,
  displayName: named?.DisplayName || named?.Name || '',
})

function formatTask(row: ServerTaskRow, kind: TaskKind): TaskRecord {
  const nested = 'Tasks' in row ? row.Tasks : undefined
  const task = { ...nested, ...row } as ServerTask
  const metas = readJsonList<ServerMeta>(row.TaskMetas ?? nested?.TaskMetas).filter(Boolean)
  const service = task.TaskServices ?? UNKNOWN_SERVICE
  const fields = formatTaskMeta(metas)
  if (service.Name === 'ERP' && fields.Details?.Value) {
    const purchase = readJsonRecord<{ fileList?: unknown }>(fields.Details.Value)
    if (purchase) fields.Attachments = { Value: purchase.fileList } as ServerMeta
  }
  const version = metas.find(({ Key }) => Key === 'Version')?.Value
  const id = row.TaskID || row.ID

  const record = {
    id,
    uniqueId: nested ? row.ID : id,
    createdDate: task.CreateDate,
    title: task.Title,
    description: task.Description,
    creator: {
      domain: task.Creator,
      avatar: task.CreatorAvatar,
      displayName: task.CreatorFullName || task.Creator,
    },
    assignTo: {
      domain: task.AssignTo,
      avatar: task.AssignToAvatar,
      displayName: task.AssignToFullName || task.assignToFullName || task.AssignTo || '',
    },
    isActive: task.IsActive !== 0,
    taskService: {
      id: service.ID,
      displayName: worded(service).displayName,
      type: service.Name,
      version: Number.parseInt(version ?? 1, 10),
    },
    type: worded(task.TaskType),
    status: worded(task.TaskStatus),
    actionDate: task.ActionDate,
    taskAction: { value: task.TaskAction?.Name, displayName: task.TaskAction?.DisplayName ?? '' },
    taskHistories: task.TaskHistories
      ? readJsonList<ServerTaskHistory>(task.TaskHistories).filter(Boolean)
      : undefined,
    ...fields,
  }
  return {
    ...record,
    multilangTitle: getTitleTask(kind, record),
    hasActionTask:
      OPEN_STATUSES.includes(record.status.value ?? '') &&
      service.Name !== '' &&
      service.Name !== 'ESP' &&
      !record.taskAction.value &&
      record.isActive,
    canDelegate: service.Name === 'IT',
  }
}

export const formatTaskServiceName = ({
  ID,
  DisplayName,
  IsActive,
  Name,
}: ServerTaskService): ServerTaskService => ({
  ID,
  DisplayName,
  IsActive,
  Name,
})

/** Uses the language of the app if `lng` is undefined. */
export const mapServiceNameToFilterTag = (
  { ID, Name, DisplayName }: Pick<ServerTaskService, 'ID' | 'Name' | 'DisplayName'>,
  lng?: string,
): FilterOption => ({
  id: ID,
  displayName: translate('work.serviceType', {
    context: Name,
    defaultValue: DisplayName,
    ...(lng && { lng }),
  }),
})

/** Converts the tasks and requests of the back end to the app's `TaskRecord`. */
export const WorkHelper = {
  formatTask,
  formatTaskMeta,
  formatTaskAttachments,
  formatTaskListAsset,
  formatTaskAF,
  formatTaskExpenseCycle,
  formatTaskFlowActions,
  getTaskAssetValueByKey,
  getTitleTask,
  getGreetingTask,
  getGreetingForms,
  getGreetingEsignTask,
  getGreetingEsignForm,
  translateTitleTask,
  translateTitleTaskString,
}
