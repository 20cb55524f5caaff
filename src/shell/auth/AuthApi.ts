import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'

export type AccessTokenBody = { accessToken: string }

type TokenAnswer = {
  tokenId?: string | null
  tokenItem?: { userId?: string | null; expireTime?: string | null } | null
}

export const AuthApi = {
  loginByAzureWithAccessToken: (body: AccessTokenBody) =>
    apiClient.post<TokenAnswer>('/auth/passport/login-by-office-with-access-token', body),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    AuthApi: typeof AuthApi
  }
}
registerApis({ AuthApi })
