import { body, declareApi, get, path, post, queryRecord } from '@/foundation/http/declareApi'
import { registerApis } from '@/foundation/registries/apiRegistry'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { UserOverviewRecord, UserSetting } from '../model/UserModel'
import type { Envelope, ServerConnections, ServerProfile } from './serverRecords'

export type ConnectRequest = { targetUserId: string; status: boolean }
/** `page` counts from 0. */
export type PeopleSearch = { keyword: string; page: number; size: number }
export type GroupPeopleSearch = { groupId: string; keyword: string; offset: number; limit: number }
/** `page` counts from 1. It is fractional when the rows loaded so far do not fill whole pages. */
export type ConnectionSearch = {
  type: 'CONNECTING' | 'CONNECT_TO_YOU' | (string & {})
  keyword: string
  page: number
  pageSize: number
}

const toServerSetting = (setting: UserSetting) => {
  const language = LanguageHelper.encodeLang(setting.appLang)
  return { ...setting, appLang: language, lang: language }
}

const byOffset = (search: ConnectionSearch) => ({
  ...search,
  limit: search.pageSize,
  offset: (search.page - 1) * search.pageSize,
})

export const UserApi = declareApi('/users/v1', {
  getById: get('profile/get-by-id/:id', path('id')).returns<Envelope<ServerProfile>>(),
  getUserProfileByDomain: get('profile/get-by-domain/:domain', path('domain')).returns<
    Envelope<ServerProfile>
  >(),
  removeAvatar: get('profile/removeAvatar').returns<Envelope<unknown>>(),
  removeCover: get('profile/removeCover').returns<Envelope<unknown>>(),
  getUserSetting: get('user/getUserSetting').returns<Envelope<UserSetting>>(),
  updateUserSetting: post('user/putUserSetting', body(toServerSetting)).returns<Envelope<unknown>>(),
  connectSocial: post('connect/people', body<ConnectRequest>()).returns<Envelope<number>>(),
  searchUserByKeyword: get('profile/search-by-keyword', queryRecord()).returns<
    Envelope<UserOverviewRecord[]>
  >(),
  searchUserPaginated: get(
    'profile/searchByKeywordPagination',
    queryRecord(({ keyword, page, size }: PeopleSearch) => ({ keyword, page, size })),
  ).returns<Envelope<UserOverviewRecord[]>>(),
  myConnectionList: get('connect/search-connection', queryRecord(byOffset)).returns<
    Envelope<{ data?: ServerConnections }>
  >(),
  searchUserExternalGroup: get(
    'profile/searchByKeywordInGroup',
    queryRecord(({ groupId, keyword, offset, limit }: GroupPeopleSearch) => ({
      groupId,
      keyword,
      offset,
      limit,
    })),
  ).returns<Envelope<UserOverviewRecord[]>>(),
})

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    UserApi: typeof UserApi
  }
}
registerApis({ UserApi })
