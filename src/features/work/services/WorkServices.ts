import { orElse } from '@/foundation/helpers/orElse'
import { AppError } from '@/foundation/http/AppError'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { GoneError } from '@/foundation/http/isMissing'
import { isRefused } from '@/foundation/http/isRefused'
import { payloadOf } from '@/foundation/http/payloadOf'
import { refusalOf } from '@/foundation/http/refusalOf'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { loadAllLanguages } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crash'
import type {
  DomesticShippingForm,
  HistoryQuery,
  ServerTaskPage,
  ServerTaskRow,
  ServerTaskService,
  ServiceNameQuery,
  TaskAction,
  TaskDelegation,
  TaskListQuery,
} from '../api/serverRecords'
import { WorkApi } from '../api/WorkApi'
import type { TaskRecord } from '../model/TaskRecord'
import { formatPortalCategory, formatPortalFilter } from './portalRecords'
import type { TaskKind } from './taskTitles'
import { formatTaskServiceName, WorkHelper } from './WorkHelper'

export type TaskPage = {
  currentPage: number
  total: number
  data: TaskRecord[]
  /** The number of rows in the response, including those that could not be read. */
  received: number
}

type Query = Omit<TaskListQuery, 'isRequest'>
type FaceVerification =
  { status: true; data: any } | { status: false; error: { code: number; message: string } }

const FACE_REFUSED = { code: 145, message: 'Masked face enrollment has failed' }

const orNothing = orElse(undefined)
const orFalse = orElse(false)

async function readPage(call: Promise<ApiAnswer<ServerTaskPage>>, kind: TaskKind, currentPage: number) {
  // The titles are created in every language, which needs all translation tables.
  const [page] = await Promise.all([payloadOf(call), loadAllLanguages()])
  if (!page?.rows && page?.count) throw new Error('The answer lacks its rows')
  const rows = page?.rows ?? []
  const data = rows.filter(Boolean).flatMap((row) => {
    try {
      return WorkHelper.formatTask(row, kind)
    } catch (error) {
      crashReporter.recordError(error as Error)
      return []
    }
  })
  return { currentPage, total: page?.count ?? 0, data, received: rows.length } satisfies TaskPage
}

async function readDetail(call: Promise<ApiAnswer<ServerTaskRow>>, kind: TaskKind) {
  const [row] = await Promise.all([payloadOf(call), loadAllLanguages()])
  if (!row) throw new GoneError(`Not data ${kind} detail found`)
  return WorkHelper.formatTask(row, kind)
}

const readServices = async (call: Promise<ApiAnswer<ServerTaskService[]>>) =>
  ((await payloadOf(call)) ?? []).filter(Boolean).map(formatTaskServiceName)

/**
 * An empty response, as with status 204, and the payload `false` mean failure. Anything else means success.
 */
const isDone = async (call: Promise<ApiAnswer<any>>) => {
  const { data } = await call
  return Boolean(data) && data.data !== false
}

const payload = async (call: Promise<ApiAnswer<any>>) => (await call).data

/** Rejects if the request fails. */
async function checkParkingEnrollment(): Promise<boolean> {
  const answer = await payload(WorkApi.checkEnrollParking())
  const isEnrolled = typeof answer === 'boolean' ? answer : answer?.data
  return isEnrolled === true
}

const askHistoryTasks = (query: HistoryQuery) => readPage(WorkApi.getHistoryTasks(query), 'task', query.page)

/**
 * Load one page of tasks or requests. Unlike the functions of `WorkServices`, they reject if the request
 * fails.
 */
export const workPages = {
  /** The status "other" stands for the tasks that the user has acted on. */
  tasks: async (query: Query) =>
    query.status === 'other'
      ? askHistoryTasks(query)
      : readPage(WorkApi.getTaskList({ ...query, isRequest: false }), 'task', query.page ?? 0),
  requests: (query: Query) =>
    readPage(WorkApi.getTaskList({ ...query, isRequest: true }), 'request', query.page ?? 0),
}

const getHistoryTaskServiceName = orElse<ServerTaskService[]>([])((query: ServiceNameQuery) =>
  readServices(WorkApi.getHistoryTaskService(query)),
)

export const WorkServices = {
  getPendingWork: async () => {
    const totals = await payloadOf(WorkApi.getPendingWork())
    return { task: totals?.totalTaskOpen ?? 0, request: totals?.totalRequestOpen ?? 0 }
  },

  getTaskList: orNothing(workPages.tasks),
  getRequestList: orNothing(workPages.requests),
  getHistoryTasks: orNothing(askHistoryTasks),

  getTaskDetail: (query: { id: string }) => readDetail(WorkApi.getTaskDetail(query), 'task'),
  getRequestDetail: (query: { id: string }) => readDetail(WorkApi.getTaskDetail(query), 'request'),

  getTaskServiceName: (query: ServiceNameQuery) =>
    query.status === 'other'
      ? getHistoryTaskServiceName(query)
      : readServices(WorkApi.getTaskService({ ...query, isRequest: false })),
  getRequestServiceName: (query: ServiceNameQuery) =>
    readServices(WorkApi.getTaskService({ ...query, isRequest: true })),
  getHistoryTaskServiceName,

  getRequestPortalList: orNothing(async (query: { categoryID: number }) => {
    const { data: portal } = await WorkApi.getRequestPortalList(query)
    return {
      data: (portal.data ?? []).filter(Boolean).map(formatPortalCategory),
      filter: (portal.filter ?? []).filter(Boolean).map(formatPortalFilter),
    }
  }),

  approveTask: orFalse((action: TaskAction) => isDone(WorkApi.approveTask(action))),
  rejectTask: orFalse((action: TaskAction) => isDone(WorkApi.rejectTask(action))),
  delegateTask: orFalse((action: TaskDelegation) => isDone(WorkApi.delegateTask(action))),
  deleteRequestDraft: orFalse((request: { id: number }) => isDone(WorkApi.deleteRequestDraft(request))),

  getValueQRCode: async (query: { taskID: string }) => {
    const value = await payloadOf(WorkApi.getValueInQRCode(query))
    if (!value) throw new Error("Can't get value QR Code")
    return value
  },

  /** `status` is true if the parcel can no longer be cancelled. */
  cancelTask: orElse<{ success: boolean; status?: true }>({ success: false })(
    async (parcel: { taskID: number; note: string }) => {
      const { data: body, isAccepted } = await WorkApi.cancleTask(parcel)
      if (body?.code === 409) return { success: false, status: true }
      return { success: isAccepted && Boolean(body) && !body?.error && body?.data !== false }
    },
  ),

  verifyParkingFace: async (face: { image: { path: string; name: string } }): Promise<FaceVerification> => {
    try {
      return { status: true, data: await payload(WorkApi.verifyParkingFace(face)) }
    } catch (error) {
      const refusal = refusalOf(error)
      if (!refusal) return { status: false, error: FACE_REFUSED }
      return { status: false, error: { code: refusal.code, message: refusal.messageEN } }
    }
  },
  checkParkingEnrollment,
  enrollParkingFace: orFalse((face: { urlFaceID: string }) =>
    WorkApi.enrollParkingFace(face).then(
      ({ data }) => data?.data !== false,
      // The enrolment may have succeeded although its response was lost.
      (error) => !isRefused(error) && checkParkingEnrollment(),
    ),
  ),

  createDomesticShipping: (form: DomesticShippingForm) => payload(WorkApi.createDomesticShipping(form)),
  getDomesticShippingDetailById: (query: { taskID: number }) =>
    payload(WorkApi.getDomesticShippingDetailById(query)),
  async editDomesticShippingDetailById(edit: { taskID: number; postData: DomesticShippingForm }) {
    const saved = await payload(WorkApi.editDomesticShippingDetailById(edit))
    if (saved?.data === false) throw new AppError('The change was rejected')
    return saved
  },
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    WorkServices: typeof WorkServices
  }
}
registerServices({ WorkServices })
