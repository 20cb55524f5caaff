import { registerServices } from '@/foundation/registries/serviceRegistry'
import { type AccessTokenBody, AuthApi } from './AuthApi'

export const AuthServices = {
  /**
   * Exchanges the identity provider's access token for the app's own token. Returns undefined if the response
   * has no token.
   */
  async loginByAzureAccessToken(body: AccessTokenBody) {
    const { tokenId, tokenItem } = (await AuthApi.loginByAzureWithAccessToken(body)).data
    if (!tokenId || !tokenItem?.userId) return undefined
    return { userID: tokenItem.userId, token: tokenId, expireTime: tokenItem.expireTime }
  },
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    AuthServices: typeof AuthServices
  }
}
registerServices({ AuthServices })
