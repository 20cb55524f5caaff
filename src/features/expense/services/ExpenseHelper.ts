import { createUuid } from '@/foundation/helpers/createUuid'
import { withoutDirections } from '@/foundation/helpers/plainText'
import { RegexHelper } from '@/foundation/helpers/RegexHelper'
import { readEach } from '@/foundation/helpers/readEach'
import { decodeHtmlToMessage } from '@/foundation/helpers/richText'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type {
  ServerActivity,
  ServerBill,
  ServerBillAsset,
  ServerBillDetail,
  ServerInspectCostRule,
  ServerPerson,
  ServerServiceType,
  ServerStep,
  ServerTransaction,
  ServerTransactionCost,
  ServerUsagePurpose,
} from '../api/serverRecords'

const inEveryLanguage = LanguageHelper.remapDataWithPriorityLang

/** Converts descriptions from HTML to plain text. */
const describedInEveryLanguage = <Texts extends { descr?: string | null }>(
  texts: Partial<Record<string, Texts | null>> | null | undefined,
) =>
  inEveryLanguage(texts as Record<string, Texts | null>, (content) => ({
    ...content,
    descr: RegexHelper.removeBreakLineRedundant(decodeHtmlToMessage(content.descr)),
  }))

/**
 * Converts a person, who may be missing: a new colleague can have no approver yet, and the server may not know
 * a colleague who has left. Records without a person must stay visible.
 */
function formatPerson(person?: Partial<ServerPerson> | null, account?: string | null) {
  const domain = person?.domain || account || ''
  return { ...person, domain, displayName: person?.displayName || domain }
}

/** A decided transaction may have no current step. Then it offers no actions, because they need the step. */
const formatFlow = (flow?: Partial<ServerTransaction['flow_actions']> | null) =>
  flow?.currentStepID
    ? { currentStepID: flow.currentStepID, actions: flow.actions ?? [] }
    : { currentStepID: 0, actions: [] }

/** The server can send null in place of an empty list. A missing list stays undefined, so that reading it fails. */
export const orEmpty = <Row>(list: Row[] | null) => (list === null ? [] : list)

/** The rows of a page. Throws if the server has refused the request, which must not look like an empty list. */
export function rowsOf<Row>({ data, error }: { data?: Row[] | null; error?: unknown }) {
  if (data || (data === null && !error)) return orEmpty(data)
  throw new Error('The response has no list')
}

const NO_SHARE = { total: 0, totalCost: 0, percent: 0 }

const formatServiceType = ({ id, multiLang, thumbnail = null }: ServerServiceType) => ({
  id,
  multilangInfo: inEveryLanguage(multiLang as Record<string, { name: string } | null>),
  thumbnail,
})

const formatBaseUsagePurpose = <Purpose extends Pick<ServerUsagePurpose, 'multiLang'>>(purpose: Purpose) => ({
  ...purpose,
  multiLang: inEveryLanguage(purpose.multiLang as Record<string, { name: string } | null>),
})

const formatBillAsset = (asset: ServerBillAsset) => ({
  ...asset,
  usagePurposes: readEach(orEmpty(asset.usagePurposes), formatBaseUsagePurpose),
})

const formatServiceChildTransaction = (service: ServerBillDetail['service']) => ({
  ...service,
  multilangInfo: describedInEveryLanguage(service.multiLang),
})

/** Converts responses of the expense API to model snapshots, with texts for every app language. */
export const ExpenseHelper = {
  formatServiceType,
  formatBaseUsagePurpose,
  formatUsagePurpose: formatBaseUsagePurpose,
  formatBillAsset,
  formatServiceChildTransaction,

  formatTransaction: (transaction: ServerTransaction) => ({
    ...transaction,
    userOwner: formatPerson(transaction.userOwner, transaction.domain),
    pic: formatPerson(transaction.pic),
    serviceType: formatServiceType(transaction.serviceType),
    parentServiceType: formatServiceType(transaction.serviceType.parent),
    flow_actions: formatFlow(transaction.flow_actions),
  }),

  formatStep: (step: ServerStep) => ({
    ...step,
    assignUser: { ...step.assignUser, domain: step.assignUserDomain },
  }),

  formatActivity: (activity: ServerActivity) => ({
    ...activity,
    createdByUser: formatPerson(activity.createdByUser, activity.createdBy),
    attachments: readEach(activity.attachments ?? [], ({ name, size, url }) => ({
      id: createUuid(),
      fileName: withoutDirections(name),
      size: size ?? undefined,
      url,
    })),
  }),

  formatTransactionCost: ({ byType, byBudgetType, byUsageprupose }: ServerTransactionCost) => ({
    accuracyCorrect: {
      correct: byType.correct ?? NO_SHARE,
      incorrect: byType.incorrect ?? NO_SHARE,
    },
    budgetTypes: readEach(Object.values(byBudgetType ?? {}), (entry) => ({ ...entry, ...entry.budgetType })),
    usagePurposeTypes: readEach(Object.values(byUsageprupose ?? {}), (entry) => ({
      ...entry,
      ...formatBaseUsagePurpose({ multiLang: entry.usagePurposes.multiLang }),
    })),
  }),

  formatInspectCostRule: (rule: ServerInspectCostRule) => ({
    ...rule,
    supportDocuments: readEach(orEmpty(rule.supportDocument), (document) => ({
      ...document,
      multiLang: describedInEveryLanguage(document.multiLang),
    })),
  }),

  formatChildTransaction: (bill: ServerBill) => ({
    ...bill,
    service: { ...bill.service, multiLang: describedInEveryLanguage(bill.service.multiLang) },
    actualUsagePurpose: bill.actualUsagePurpose ? formatBaseUsagePurpose(bill.actualUsagePurpose) : null,
  }),

  formatBillDetail: (bill: ServerBillDetail) => ({
    ...bill,
    service: formatServiceChildTransaction(bill.service),
    asset: formatBillAsset(bill.asset),
    comments: readEach(bill.comments ?? [], (comment) => ({
      ...comment,
      user: formatPerson(comment.user, comment.createdBy),
    })),
  }),
}
