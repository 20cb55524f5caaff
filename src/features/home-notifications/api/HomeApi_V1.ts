import { body, declareApi, get, post } from '@/foundation/http/declareApi'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { ServerQuickAction } from './serverRecords'

export const HomeApi_V1 = declareApi('/features/v1', {
  getQuickActionList: get('work/quick-action/admin/getListRequestQuickAction')
    .withQuery({ isMobile: 1 })
    .returns<{ data?: ServerQuickAction[] | null }>(),
  readHotnews: post('social/hotNews/readHotNews', body<{ feedId: string }>()),
})

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    HomeApi_V1: typeof HomeApi_V1
  }
}
registerApis({ HomeApi_V1 })
