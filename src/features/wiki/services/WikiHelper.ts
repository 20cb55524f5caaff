import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { withoutDirections } from '@/foundation/helpers/plainText'
import { readEach } from '@/foundation/helpers/readEach'
import { decodeHtmlToMessage } from '@/foundation/helpers/richText'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { crashReporter } from '@/platform/crash'
import type {
  ServerBreadcrumb,
  ServerCategoryInfo,
  ServerDocument,
  ServerDocumentDetail,
  ServerFolder,
  ServerFolderGroup,
  ServerRelatedRequest,
  ServerWikiType,
} from '../api/serverRecords'
import type { Category, CategoryInfo, GroupCategory, WikiType } from '../model/CategoryPage'
import type { Document, DocumentLanguageEntry } from '../model/Document'
import type {
  DocumentApplyFor,
  DocumentDetail,
  DocumentText,
  RelatedRequest,
  WikiBreadcrumb,
} from '../model/DocumentDetail'
import { formatBriefWiki } from './formatBriefWiki'
import { formatNames } from './wikiNames'

const { decodeLang, getPriorityLang } = LanguageHelper

/** Converts the records. Malformed ones are skipped and reported to the crash reporter. */
export const readRecords = <Row, Record>(rows: readonly Row[], read: (row: Row) => Record) =>
  readEach(rows, (row) => {
    try {
      return read(row)
    } catch (error) {
      crashReporter.recordError(error as Error)
      throw error
    }
  })

const formatWikiType = ({ id, name, icon, languages }: ServerWikiType): WikiType => ({
  id,
  name: formatNames(languages, { plain: name }),
  icon,
})

const formatCategory = (folder: ServerFolder): Category => ({
  id: folder.id,
  icon: folder.icon,
  name: formatNames(folder.languages, { plain: folder.name, plainCounts: true }),
  ...(folder.superordinateCategoryID && { superordinateCategoryID: folder.superordinateCategoryID }),
})

const formatGroupCategory = ({
  id,
  groupName,
  groupLang,
  listCategory,
}: ServerFolderGroup): GroupCategory => ({
  id,
  name: formatNames(groupLang, { plain: groupName, plainCounts: true, keepsEmpty: true }),
  subCategories: readRecords(listCategory ?? [], formatCategory),
})

const formatCategoryInfoDetail = (info: ServerCategoryInfo): CategoryInfo => ({
  id: info.id,
  superordinateCategoryID: info.superordinateCategoryID,
  name: formatNames(info.languages, { plain: info.name }),
})

const formatBreadcrumb = (crumb: ServerBreadcrumb): WikiBreadcrumb => ({
  id: crumb.id,
  superordinateCategoryID: crumb.superordinateCategoryID,
  label: formatNames(crumb.languages, { plain: crumb.name }),
})

const formatRelatedRequest = ({ id, languages, url }: ServerRelatedRequest): RelatedRequest => ({
  id,
  name: formatNames(languages),
  url,
})

function formatDocument({ id, thumnailImg, document_languages }: ServerDocument): Document {
  const entries: Record<string, DocumentLanguageEntry> = {}
  for (const { lang, title, briefContent, highlight } of document_languages ?? []) {
    if (!title) continue
    entries[String(decodeLang(lang))] = {
      title,
      briefContent: formatBriefWiki(briefContent),
      highLightPlainText: decodeHtmlToMessage(highlight),
      highLight: highlight,
      breadcrumbs: [],
    }
  }
  const available = Object.keys(entries)
  if (!available.length) throw new Error('Invalid multilang wiki document data')
  for (const code of LANGUAGE_LIST_WITH_PRIORITY) {
    const source = entries[getPriorityLang(code, available)]
    if (!entries[code] && source) entries[code] = { ...source }
  }
  return {
    id,
    thumbnailImg: thumnailImg,
    documentLanguages: entries as Record<AppLanguageCode, DocumentLanguageEntry>,
  }
}

const formatRelatedDocument = (documents: ServerDocument[]) => readRecords(documents, formatDocument)

function formatApplyFor(conditions: ServerDocumentDetail['applyFor']): DocumentApplyFor {
  const applyFor: DocumentApplyFor = { offices: [], starter: [] }
  for (const { keyName, value } of conditions) {
    const [first] = value ?? []
    if (!value || first === undefined) continue
    const isYears = keyName === 'seniorityYear'
    if (typeof first !== 'string' && !isYears) continue
    const values = value.map((each) => (typeof each === 'string' ? each : each?.value))
    if (keyName === 'office_type' || keyName === 'org_path') applyFor.offices = values
    else applyFor.starter.push({ type: keyName, values })
  }
  return applyFor
}

function formatRawDocumentDetail(raw: ServerDocumentDetail): DocumentDetail {
  const documentLanguages: Record<string, DocumentText> = {}
  // A language without a translation can have an entry without texts, which would open as an empty page.
  const written = raw.documentLanguages.filter(({ title, briefContent }) => title || briefContent)
  const entries = written.length > 0 ? written : raw.documentLanguages
  for (const { lang, title, briefContent, highlight } of entries) {
    documentLanguages[String(decodeLang(lang))] = {
      title,
      briefContent: formatBriefWiki(briefContent),
      highLight: highlight,
    }
  }
  const requests = (raw.relatedRequests?.rows ?? []).filter(({ isActiveMobile }) => isActiveMobile === true)
  return {
    id: raw.id,
    defaultLang: String(decodeLang(entries[0].lang)),
    categoryID: raw.categoryID,
    validFrom: raw.validFrom,
    validTo: raw.validTo,
    passedToken: raw.passedToken,
    translationContent: raw.translationContent,
    supportContactId: raw.supportContact,
    attachments: raw.attachments?.map((file) => ({ ...file, name: withoutDirections(file.name) })),
    applyFor: formatApplyFor(raw.applyFor),
    interactions: { view: raw.view ?? 0, dislike: raw.dislike ?? 0, like: raw.like ?? 0 },
    breadcrumbs: raw.breadcrumb.map(formatBreadcrumb),
    documentLanguages,
    ...(requests.length > 0 && { relatedRequests: requests.map(formatRelatedRequest) }),
  }
}

/** Converts the server's wiki records to the app's records. */
export const WikiHelper = {
  formatWikiType,
  formatCategory,
  formatGroupCategory,
  formatCategoryInfoDetail,
  formatBreadcrumb,
  formatRelatedRequest,
  formatDocument,
  formatRelatedDocument,
  formatRawDocumentDetail,
  formatBriefWiki,
}
