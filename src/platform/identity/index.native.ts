import { authorize } from 'react-native-app-auth'
import { buildConstants } from '@/platform/build-constants'
import type { Identity } from './types'

export type { SignInRequest } from './types'

export const identity: Identity = {
  requestAuthentication: async (
    { tenant_id = 'organizations', client_id = '', scopes },
    onSuccess,
    onError,
  ) => {
    const issuer = buildConstants.IDENTITY_ISSUER ?? `https://login.microsoftonline.com/${tenant_id}/v2.0`
    let accessToken: string
    try {
      const result = await authorize({
        issuer,
        clientId: client_id,
        scopes,
        redirectUrl: buildConstants.IDENTITY_REDIRECT_URL ?? '',
        iosPrefersEphemeralSession: true,
        androidPrefersEphemeralSession: true,
        // Older browsers on Android keep the session despite the option above, and phones are shared.
        additionalParameters: { prompt: 'login' },
        // A development build may sign in at a machine in the same network.
        dangerouslyAllowInsecureHttpRequests: __DEV__ && issuer.startsWith('http:'),
      })
      accessToken = result.accessToken
    } catch (error) {
      await onError(error)
      return
    }
    await onSuccess(accessToken)
  },
  // Nothing to do, because no session remains after a sign-in.
  signOut: () => {},
  takeReturnedToken: () => undefined,
}
