import { body, declareApi, path, post } from '@/foundation/http/declareApi'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { WikiReaction } from '../model/DocumentDetail'
import type {
  ServerCategoryPage,
  ServerDocument,
  ServerDocumentDetail,
  ServerWikiType,
} from './serverRecords'

type InLanguage = { language: string }
export type RatingBody = { actionType: WikiReaction; note: string }

export const WikiApi = declareApi('/wiki/api/public', {
  getAllWikiType: post('category/get-type', body<InLanguage>()).returns<ServerWikiType[]>(),
  getCategoryByType: post(
    'category/get-category-by-type',
    body<InLanguage & { grouping: true; order: 'ASC'; typeID: string; showPickForYou: true }>(),
  ).returns<ServerCategoryPage>(),
  getDocumentDetail: post(
    'document/get',
    body<InLanguage & { documentID: string; listApplyFor: true }>(),
  ).returns<{ data: ServerDocumentDetail; error?: unknown }>(),
  getRelatedDocumentDetail: post(
    'document/get-related-document',
    body<InLanguage & { documentID: string }>(),
  ).returns<{ data?: { relatedDocument?: ServerDocument[] } }>(),
  rateWikiDocument: post(
    'document/interactive-document/:documentId',
    body<RatingBody>(),
    path('documentId'),
  ).returns<{ error?: unknown }>(),
})

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    WikiApi: typeof WikiApi
  }
}
registerApis({ WikiApi })
