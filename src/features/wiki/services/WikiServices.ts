import { orElse } from '@/foundation/helpers/orElse'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { i18n } from '@/i18n/i18n'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { type RatingBody, WikiApi } from '../api/WikiApi'
import type { CategoryPage } from '../model/CategoryPage'
import { readRecords, WikiHelper } from './WikiHelper'

// The texts come in all languages: the one that the app starts with only guides the server's choice.
const language = LanguageHelper.encodeLang(i18n.language)

const invalid = () => new Error('Invalid data')

const lost = new WeakSet<CategoryPage>()

/** Tells the empty page that stands for a lost answer from one that the server has sent. */
export const isLostPage = (page: CategoryPage) => lost.has(page)

function lostPage(): CategoryPage {
  const page = { groupCategories: [], foldersWithoutSection: [] }
  lost.add(page)
  return page
}

async function askForCategory(typeID: string): Promise<CategoryPage> {
  const { data: page } = await WikiApi.getCategoryByType({
    grouping: true,
    order: 'ASC',
    typeID,
    language,
    showPickForYou: true,
  })
  if (!Array.isArray(page?.data)) throw invalid()
  const { data, foldersNotSection, infoCategory, relatedDocument, pickForYou } = page
  const [cateInfo] = readRecords(infoCategory ? [infoCategory] : [], WikiHelper.formatCategoryInfoDetail)
  return {
    ...(cateInfo && { cateInfo }),
    groupCategories: readRecords(data, WikiHelper.formatGroupCategory),
    foldersWithoutSection: readRecords(foldersNotSection ?? [], WikiHelper.formatCategory),
    ...(relatedDocument && { relatedDocuments: WikiHelper.formatRelatedDocument(relatedDocument) }),
    ...(pickForYou && { pickForYou: WikiHelper.formatRelatedDocument(pickForYou) }),
  }
}

export const WikiServices = {
  getAllWikiType: orElse([])(async () => {
    const { data } = await WikiApi.getAllWikiType({ language })
    if (!Array.isArray(data)) throw invalid()
    return readRecords(data, WikiHelper.formatWikiType)
  }),

  /** What a type or a folder holds; an empty page when that cannot be had. */
  getCategoryByType: (typeID: string) => askForCategory(typeID).catch(lostPage),

  /** Fails as the call does: the answer's body says why the reader may not see the document. */
  getDocumentDetail: async (documentID: string) => {
    const { data: answer } = await WikiApi.getDocumentDetail({ documentID, listApplyFor: true, language })
    if (!answer?.data) throw invalid()
    return WikiHelper.formatRawDocumentDetail(answer.data)
  },

  getRelatedDocumentDetail: orElse(undefined)(async (documentID: string) => {
    const { data: answer } = await WikiApi.getRelatedDocumentDetail({ documentID, language })
    const documents = answer?.data?.relatedDocument
    if (!Array.isArray(documents)) throw invalid()
    return WikiHelper.formatRelatedDocument(documents)
  }),

  /** Whether the rating has arrived. */
  rateWikiDocument: (body: RatingBody, documentId: string) =>
    WikiApi.rateWikiDocument(body, documentId).then(
      () => true,
      () => false,
    ),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    WikiServices: typeof WikiServices
  }
}
registerServices({ WikiServices })
