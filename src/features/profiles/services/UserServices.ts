import type { AxiosResponse } from 'axios'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { orElse } from '@/foundation/helpers/orElse'
import { GoneError } from '@/foundation/http/isMissing'
import { isRefused } from '@/foundation/http/isRefused'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { ConnectionRecord, Envelope, ServerProfile } from '../api/serverRecords'
import {
  type ConnectionSearch,
  type ConnectRequest,
  type GroupPeopleSearch,
  type PeopleSearch,
  UserApi,
} from '../api/UserApi'
import { type PushRegistration, UserFeaturesApi_V1 } from '../api/UserFeaturesApi_V1'
import type { UserSetting } from '../model/UserModel'
import { UserHelper } from './UserHelper'

export type ConnectionPage = { data: ConnectionRecord[]; total: number }

const { encodeLang } = LanguageHelper

/** Treats a response whose body contains an error as a failed request. */
async function read<T>(call: Promise<AxiosResponse<Envelope<T>>>) {
  const { data: body } = await call
  if (body.error) throw new Error('The server refused the call')
  return body
}

const orNothing = orElse(undefined)
const orFalse = orElse(false)
const orNobody = orElse([])

const profileOf = async (call: Promise<AxiosResponse<Envelope<ServerProfile>>>) => {
  const { data } = await read(call)
  return data ? UserHelper.formatUserProfile(data) : undefined
}

/** For screens that show a failed request differently from a person who does not exist. */
export const askUsers = {
  async getUserProfileByDomain(domain: string) {
    const profile = await profileOf(UserApi.getUserProfileByDomain(domain))
    if (!profile) throw new GoneError('There is no such person')
    return profile
  },
}

/** One page of colleagues by name. Throws on failure, so that a list does not show it as an empty result. */
export const findColleagues = async (search: PeopleSearch) =>
  ((await read(UserApi.searchUserPaginated(search))).data ?? []).filter(Boolean)

function peopleOf(data: ConnectionPage['data'] | undefined, total = 0): ConnectionPage {
  if (!data && total) throw new Error('The answer lacks its people')
  return { data: data ?? [], total }
}

/** One page of the signed-in user's connections. Throws on failure. */
export async function findConnections(search: ConnectionSearch): Promise<ConnectionPage> {
  const lists = (await read(UserApi.myConnectionList(search))).data?.data
  const connecting = () => peopleOf(lists?.listConnecting, lists?.totalConnecting)
  const connectToYou = () => peopleOf(lists?.listConnectToYou, lists?.totalConnectToYou)
  if (search.type === 'CONNECTING') return connecting()
  if (search.type === 'CONNECT_TO_YOU') return connectToYou()
  const [mine, yours] = [connecting(), connectToYou()]
  return { data: [...mine.data, ...yours.data], total: mine.total + yours.total }
}

/** Resolves with `undefined` if the user has no settings yet. Throws on failure. */
export async function readUserSetting() {
  const { data } = await read(UserApi.getUserSetting())
  return data ? { ...data, appLang: encodeLang(data.appLang) } : undefined
}

/** Requests about people. None throws: on failure they resolve with `undefined`, `false` or an empty list. */
export const UserServices = {
  getUserProfileById: orNothing((userId: string) => profileOf(UserApi.getById(userId))),

  getUserProfileByDomain: orNothing((domain: string) => profileOf(UserApi.getUserProfileByDomain(domain))),

  /** `appLang` is the server's language code. */
  getUserSetting: orNothing(readUserSetting),

  /** Resolves with the response, or with `undefined` if the picture was not removed. */
  removeAvatar: orNothing(() => read(UserApi.removeAvatar())),
  removeCover: orNothing(() => read(UserApi.removeCover())),

  /** Resolves with whether the server has saved the settings. */
  updateUserSetting: orFalse(async (setting: UserSetting) => {
    await read(UserApi.updateUserSetting(setting))
    return true
  }),

  registerNotificationToken: orFalse(async (registration: PushRegistration) => {
    await read(UserFeaturesApi_V1.registerNotificationToken(registration))
    return true
  }),

  /** How the person wants to be addressed, worded in the given app language. */
  getAddressing: orNothing(async ({ domain, language }: { domain: string; language: string }) => {
    const { data } = await read(UserFeaturesApi_V1.getAddressing(domain, encodeLang(language)))
    return data?.addressing || undefined
  }),

  /** Resolves with whether the change was made. After a response, the "connect" event updates all screens. */
  connectUserSocial: orFalse(async ({ targetUserId, status }: ConnectRequest) => {
    const isDone = await UserApi.connectSocial({ targetUserId, status }).then(
      ({ data: body }) => body.data === 1,
      async (error) => {
        // The change may have been made although the response was lost.
        const person = isRefused(error) ? undefined : await profileOf(UserApi.getById(targetUserId))
        if (person?.isConnected !== status) throw error
        return true
      },
    )
    MyEventEmitter.emit('connect', { userId: targetUserId, isConnect: isDone ? status : !status })
    return isDone
  }),

  searchUserByKeyword: orNobody(
    async (search: object) => (await read(UserApi.searchUserByKeyword(search))).data ?? [],
  ),

  searchUserPaginated: orNobody(findColleagues),

  searchUserExternalGroup: orNothing(
    async (search: GroupPeopleSearch) => (await read(UserApi.searchUserExternalGroup(search))).data,
  ),

  myConnectionList: orNothing(findConnections),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    UserServices: typeof UserServices
  }
}
registerServices({ UserServices })
