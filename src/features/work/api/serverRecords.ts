/** The page of a list, counted from 0, and what narrows it. A service is named by its id. */
export type HistoryQuery = {
  page: number
  pageSize?: number
  orderBy?: string
  serviceID?: number
  keyWord?: string
}
export type TaskListQuery = HistoryQuery & { status: string; keyWord: string; isRequest?: boolean }

/** -1 stands for every status. */
export type ServiceNameQuery = { status: string | number; keyWord?: string }
export type TaskAction = { taskId: number; note?: string }
export type TaskDelegation = TaskAction & { delegateDomain: string }

/** The form of a parcel to be sent, as it is filled in. */
export type DomesticShippingForm = {
  senderInfo: unknown
  shippingDetails: { carrier?: unknown; payerShipping?: unknown; shippingMethod?: unknown }
  additionalServices: unknown
  listRecipientInfo: unknown
}

export type NamedValue = { Name: string; DisplayName: string }

/** One value that belongs to the type of a request; some values are JSON. */
export type ServerMeta = { ID: number; TaskID: number; Key: string; Value: any }

export type ServerTaskHistory = {
  ID: number
  Actor?: string | null
  ActorAvatar?: string | null
  ActorFullName?: string | null
  ActionDate?: string | null
  TaskAction?: Partial<NamedValue> | null
  /** HTML, or JSON whose `content` is HTML. */
  Note?: string | null
}

export type ServerTaskService = { ID: number; DisplayName: string; IsActive: number; Name: string }

export type ServerTask = {
  ID: number
  TaskID?: number | null
  CreateDate: string
  Title?: string | null
  Description?: string | null
  ActionDate?: string | null
  Creator: string
  CreatorAvatar?: string | null
  CreatorFullName?: string | null
  AssignTo?: string | null
  AssignToAvatar?: string | null
  AssignToFullName?: string | null
  /** Some answers write it so. */
  assignToFullName?: string | null
  IsActive?: number
  TaskServices: Pick<ServerTaskService, 'ID' | 'DisplayName' | 'Name'>
  TaskType: NamedValue
  TaskStatus: NamedValue
  /** Missing while nobody has acted. */
  TaskAction?: Partial<NamedValue> | null
  TaskHistories?: ServerTaskHistory[]
  TaskMetas?: ServerMeta[]
}

/** A row of the history may hold the task itself inside. */
export type ServerTaskRow = ServerTask | (Partial<ServerTask> & { ID: number; Tasks: ServerTask })

export type ServerTaskPage = { count?: number; rows?: ServerTaskRow[] }

type ByLanguage<T> = Partial<Record<string, T>>

export type ServerPortalFilter = { id: number } & Record<string, any>
export type ServerPortalItem = {
  requestPortalId: number
  icon?: string | null
  link: string
  multiLanguageData?: ByLanguage<{ displayName: string }>
  priorityLanguage?: string | null
  categoriesEntities?: ServerPortalFilter[] | null
}
export type ServerPortalGroup = {
  requestGroupId: number
  multiLanguageData?: ByLanguage<{ displayName: string }>
  priorityLanguage?: string | null
  children?: ServerPortalItem[] | null
}
export type ServerPortal = { data?: ServerPortalGroup[] | null; filter?: ServerPortalFilter[] | null }
