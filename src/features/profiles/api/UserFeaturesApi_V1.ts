import { declareApi, get, part, post, query, queryRecord } from '@/foundation/http/declareApi'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { LocalFile } from '@/platform/files'
import type { Envelope } from './serverRecords'

export type PictureKind = 'Avatar' | 'Cover'
export type PushRegistration = { token: string; userId: string; isRefreshFcmToken: boolean }

export const UserFeaturesApi_V1 = declareApi('/features/v1', {
  uploadAvatarAndCover: post(
    'upload/upload-images-avatarCover',
    part<LocalFile>('images'),
    part<PictureKind>('type'),
  ).returns<Envelope<{ big?: string }[]>>(),
  registerNotificationToken: get(
    'social/notification/firebase/put-token',
    queryRecord<PushRegistration>(),
  ).returns<Envelope<unknown>>(),
  getAddressing: get(
    'contact/getAddressing',
    query<string>('domainProfile'),
    query<string>('language'),
  ).returns<Envelope<{ addressing?: string }>>(),
})

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    UserFeaturesApi_V1: typeof UserFeaturesApi_V1
  }
}
registerApis({ UserFeaturesApi_V1 })
