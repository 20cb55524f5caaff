import { buildConfig } from '@/foundation/config/buildConfig'
import { buildConstants } from '@/platform/build-constants'
import type { SignInRequest } from '@/platform/identity'

export const signInRequest: SignInRequest = {
  tenant_id: buildConstants.AZURE_TENANT_ID,
  client_id: buildConstants.AZURE_MOBILE_CLIENT_ID,
  scopes: [
    buildConfig.env === 'Prod'
      ? buildConfig.productionSignInScope
      : `api://${buildConstants.AZURE_CLIENT_ID}/access_as_user`,
  ],
}
