import type { BillStatus, ExpenseStatus, TransactionAction } from '../model/records'

/** Texts keyed by the server's language codes. */
type ByLanguage<Texts = { name?: string }> = Partial<Record<string, Texts | null>>
type Described = { name?: string; descr?: string | null }

export type ServerPerson = {
  userId?: string | null
  domain: string
  displayName: string
  department?: string | null
  title?: string | null
  avatar?: string | null
}

/** A person without `domain`: the account name is in another field of the record, such as `createdBy`. */
type ServerActor = Omit<ServerPerson, 'domain'>

export type ServerServiceType = { id: number; thumbnail?: string | null; multiLang?: ByLanguage | null }

export type ServerBudgetType = { id: number; name: string; typeCode: string }

/** The quota and the costs of one employee for one service in one cycle. */
export type ServerTransaction = {
  id: number
  domain: string
  /** The server may send "cancel" instead of "canceled". The model accepts both. */
  status: ExpenseStatus
  assetType: { name: string } | null
  totalQuotaPackageAmout: number
  totalUseAmount: number
  userOwner: ServerPerson
  pic: ServerPerson
  expenseCycle: { id: number; name: string }
  serviceType: ServerServiceType & { parent: ServerServiceType }
  expiredTime: string | null
  createdAt: string
  flow_actions: { currentStepID: number; actions: TransactionAction[] }
}

export type ServerTransactionPage = { data: ServerTransaction[] | null; total: number; error?: unknown }

export type ServerStep = {
  stepID: number | null
  name: string
  status: string
  assignUser: ServerActor
  assignUserDomain: string
  completedAt: string | null
}

export type ServerActivity = {
  id: number
  stepInstanceID: number
  status: string
  content: string | null
  descr: string | null
  createdAt: string
  createdBy: string
  createdByUser: ServerActor
  attachments?: { name: string; size?: number; url: string }[] | null
}

type ServerShare = { totalCost: number; total: number; percent: number }

export type ServerTransactionCost = {
  byType: { correct?: ServerShare; incorrect?: ServerShare }
  byBudgetType?: Record<string, ServerShare & { budgetType: ServerBudgetType }>
  byUsageprupose?: Record<
    string,
    { usagePurposes: { multiLang?: ByLanguage }; totalCost: number; total: number }
  >
}

export type ServerUsagePurpose = { id: number; multiLang?: ByLanguage | null }

/** A bill as returned in the list of a transaction's bills. */
export type ServerBill = {
  id: number
  billNumber: string
  billDate: string
  quantity: number
  unitCost: number
  totalCost: number
  currency: string
  billStatus: BillStatus | null
  descr: string | null
  service: { thumbnail: string | null; multiLang?: ByLanguage<Described> | null }
  createdAt: string
  budgetTypeSelect: ServerBudgetType | null
  actualUsagePurpose: ServerUsagePurpose | null
}
export type ServerBillPage = { data?: ServerBill[] | null; total?: number; pages?: number; error?: unknown }

export type ServerInspectCostRule = {
  rule: {
    name: string
    allocates: {
      methodName: string
      methodCode: string
      descr: string | null
      budgetType: { name: string; typeCode: string }
    }[]
  }
  availableQuota: number
  totalUse: number
  inspectCost: {
    name: string
    cost: number
    typeCode: string
    percent: number
    total: number
    role: string
  }[]
  supportDocument: {
    documentID: string
    link: string
    thumbnail: string | null
    createdAt: string
    updatedAt: string
    multiLang?: ByLanguage<Described> | null
  }[]
}

export type ServerBillAsset = {
  id: number
  name: string | null
  code: string | null
  usagePurposes: (ServerUsagePurpose & {
    budgetTypeDefault: number | null
    markAsDefault?: boolean
    isActive?: boolean
    budgetTypes: ServerBudgetType[]
  })[]
}

/** A bill with the data for its review. Here `budgetTypeSelect` is only an id. */
export type ServerBillDetail = {
  id: number
  billNumber: string
  billDate: string
  totalCost: number
  currency: string
  descr: string | null
  actualUsagePurposeID: number | null
  budgetTypeSelect: number | null
  billStatus: BillStatus | null
  createdAt: string
  service: { id: number; thumbnail: string | null; multiLang?: ByLanguage<Described> | null }
  asset: ServerBillAsset
  comments: {
    id: number
    transactionDetailID: number
    createdBy: string
    content: string
    createdAt: string
    user: ServerPerson
  }[]
}
