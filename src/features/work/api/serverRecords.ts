/** The page of a list, counted from 0, and the filters of the list. */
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

/** The data of a filled-in shipping form. */
export type DomesticShippingForm = {
  senderInfo: unknown
  shippingDetails: { carrier?: unknown; payerShipping?: unknown; shippingMethod?: unknown }
  additionalServices: unknown
  listRecipientInfo: unknown
}

export type NamedValue = { Name: string; DisplayName: string }

/** A field that only some types of requests have. Some values are JSON text. */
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
  /** Some responses use this spelling of `AssignToFullName`. */
  assignToFullName?: string | null
  IsActive?: number
  TaskServices: Pick<ServerTaskService, 'ID' | 'DisplayName' | 'Name'>
  TaskType: NamedValue
  TaskStatus: NamedValue
  /** Missing until a user has acted on the task. */
  TaskAction?: Partial<NamedValue> | null
  TaskHistories?: ServerTaskHistory[]
  TaskMetas?: ServerMeta[]
}

/** A row of the history can contain its task in `Tasks`. */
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
