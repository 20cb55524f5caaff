import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { apiClient } from '@/foundation/http/apiClient'
import { createForm } from '@/foundation/http/createForm'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type {
  DomesticShippingForm,
  HistoryQuery,
  ServerPortal,
  ServerTaskPage,
  ServerTaskRow,
  ServerTaskService,
  ServiceNameQuery,
  TaskAction,
  TaskDelegation,
  TaskListQuery,
} from './serverRecords'

const { get, post, postForm } = apiClient

const TASKS = '/integration/api/zuridor/task'
const PARCELS = '/integration/api/v3/postal'
/** The back end forwards shipping forms to the carrier, whose response can take minutes. */
const CARRIER_TIMEOUT_MS = 300_000

const pageParams = ({ page, pageSize = 5, orderBy = 'DESC', serviceID }: HistoryQuery) => ({
  page,
  pageSize,
  orderBy,
  serviceName: serviceID && serviceID !== ALL_TAG.id ? serviceID : undefined,
})

const serviceParams = ({ status, keyWord }: ServiceNameQuery) => ({
  status: status === ALL_TAG.id ? 'all' : status,
  keyword: keyWord || undefined,
})

const act = (action: 'approve' | 'reject', { note = '', ...body }: TaskAction) =>
  post(`${TASKS}/${action}`, { ...body, note })

export const WorkApi = {
  getPendingWork: () => get<{ totalTaskOpen?: number; totalRequestOpen?: number }>(`${TASKS}/getTotal`),
  getHistoryTasks: (query: HistoryQuery) =>
    get<ServerTaskPage>(`${TASKS}/history`, {
      params: { ...pageParams(query), keyword: query.keyWord || undefined },
    }),
  getTaskList: (query: TaskListQuery) =>
    get<ServerTaskPage>(TASKS, {
      params: {
        ...pageParams(query),
        status: query.status,
        keyword: query.keyWord,
        isRequest: query.isRequest || undefined,
      },
    }),
  getTaskDetail: (params: { id: string }) => get<ServerTaskRow>(`${TASKS}/getByID`, { params }),
  getTaskService: ({ isRequest, ...query }: ServiceNameQuery & { isRequest: boolean }) =>
    get<ServerTaskService[]>(`${TASKS}/serviceName`, { params: { isRequest, ...serviceParams(query) } }),
  getHistoryTaskService: (query: ServiceNameQuery) =>
    get<ServerTaskService[]>(`${TASKS}/serviceNameHistory`, { params: serviceParams(query) }),
  getRequestPortalList: ({ categoryID }: { categoryID: number }) =>
    get<ServerPortal>('/features/v1/work/request_portal/getListRequestPortal', {
      params: { isMobile: 1, categoryID: categoryID === ALL_TAG.id ? undefined : categoryID },
    }),

  approveTask: (action: TaskAction) => act('approve', action),
  rejectTask: (action: TaskAction) => act('reject', action),
  delegateTask: ({ note = 'delegated', ...body }: TaskDelegation) =>
    post(`${TASKS}/delegate`, {
      ...body,
      note,
      taskMeta: [{ Key: 'AssignTo', DataValue: 'String', Value: body.delegateDomain.toLowerCase() }],
    }),
  deleteRequestDraft: ({ id }: { id: number }) => post(`${TASKS}/cancelRequestDraft`, { id }),

  verifyParkingFace: async ({ image }: { image: { path: string; name: string } }) =>
    postForm(
      '/features/v1/quibo/verifyFace',
      await createForm([
        ['image', { uri: image.path, type: 'image/png', name: image.name }],
        ['type', 'frontal'],
      ]),
    ),
  checkEnrollParking: () => get('/integration/api/enroll/parking/checkEnrolledParkingFace'),
  enrollParkingFace: ({ urlFaceID }: { urlFaceID: string }) =>
    post('/integration/api/enroll/parking/faceRecognition', { urlFaceID }),

  getValueInQRCode: ({ taskID }: { taskID: string }) =>
    get<string>(`${PARCELS}/getQRCode`, { params: { taskID } }),
  /**
   * Also resolves if the server rejects the cancellation, because the body says why. `isAccepted` tells
   * whether the HTTP status was a success.
   */
  cancleTask: async ({ taskID, note }: { taskID: number; note: string }) => {
    let isAccepted = false
    const answer = await post<{ code?: number; data?: unknown; error?: unknown } | undefined>(
      `${PARCELS}/cancelDomesticShipping`,
      { note },
      {
        params: { taskID },
        autoHandleDataField: false,
        validateStatus: (status) => {
          isAccepted = status >= 200 && status < 300
          // A 401 must reject, so that `apiClient` reports the expired session to the app.
          return status >= 200 && status < 500 && status !== 401
        },
      },
    )
    return { ...answer, isAccepted }
  },
  getDomesticShippingInfos: () => get(`${PARCELS}/getDomesticShippingInfos`),
  createDomesticShipping: (form: DomesticShippingForm) =>
    post(`${PARCELS}/createDomesticShipping`, form, { timeout: CARRIER_TIMEOUT_MS }),
  getDomesticShippingDetailById: ({ taskID }: { taskID: number }) =>
    get(`${PARCELS}/detail`, { params: { taskID } }),
  editDomesticShippingDetailById: ({
    taskID,
    postData,
  }: {
    taskID: number
    postData: DomesticShippingForm
  }) =>
    post(`${PARCELS}/editDomesticShipping`, postData, { params: { taskID }, timeout: CARRIER_TIMEOUT_MS }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    WorkApi: typeof WorkApi
  }
}
registerApis({ WorkApi })
