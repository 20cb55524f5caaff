import { orElse } from '@/foundation/helpers/orElse'
import { GoneError } from '@/foundation/http/isMissing'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { type RatingBody, WikiApi } from '../api/WikiApi'
import type { CategoryPage, WikiType } from '../model/CategoryPage'
import { WikiHelper } from './WikiHelper'
import { invalid, language, wikiLookups } from './wikiLookups'

export const WikiServices = {
  getAllWikiType: orElse<WikiType[]>([])(wikiLookups.getAllWikiType),

  /** The contents of a wiki type or a folder, or an empty page if the request fails. */
  getCategoryByType: (typeID: string): Promise<CategoryPage> =>
    wikiLookups.getCategoryByType(typeID).catch(() => ({ groupCategories: [], foldersWithoutSection: [] })),

  /** Throws the request's error, because its response body says why the user may not open the document. */
  getDocumentDetail: async (documentID: string) => {
    const { data: answer } = await WikiApi.getDocumentDetail({ documentID, listApplyFor: true, language })
    if (answer?.data) return WikiHelper.formatRawDocumentDetail(answer.data)
    throw answer && !answer.error ? new GoneError('There is no such document') : invalid()
  },

  getRelatedDocumentDetail: orElse(undefined)(async (documentID: string) => {
    const { data: answer } = await WikiApi.getRelatedDocumentDetail({ documentID, language })
    const documents = answer?.data?.relatedDocument
    if (!Array.isArray(documents)) throw invalid()
    return WikiHelper.formatRelatedDocument(documents)
  }),

  /** Resolves to whether the server has accepted the rating. */
  rateWikiDocument: (body: RatingBody, documentId: string) =>
    WikiApi.rateWikiDocument(body, documentId).then(
      ({ data: answer }) => !answer?.error,
      () => false,
    ),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    WikiServices: typeof WikiServices
  }
}
registerServices({ WikiServices })
