import { flow, types } from 'mobx-state-tree'
import { UserServices } from '@/features/profiles'
import { getRootStore } from '@/foundation/state/getRootStore'
import { appStorage } from '@/foundation/storage/appStorage'
import { dayjs } from '@/i18n/dayjs'
import { crashReporter } from '@/platform/crash'
import { identity } from '@/platform/identity'
import { splash } from '@/platform/splash'
import { AuthServices } from './AuthServices'
import { cleanUps, runEach, storeResets } from './signOutSteps'

const TOKEN = '@TOKEN'
const TOKEN_EXPIRE_TIME = '@TOKEN_EXPIRE_TIME'
const USER_ID = '@USERID'
const RESTART_CODE_PUSH = '@RESTART_CODE_PUSH'

type Profile = NonNullable<Awaited<ReturnType<typeof UserServices.getUserProfileById>>>

async function loadProfile(userId: string): Promise<Profile> {
  const profile = await UserServices.getUserProfileById(userId)
  if (!profile) throw new Error('User data not found')
  return profile
}

function saveExpiry(expireTime: string | null | undefined) {
  const expiry = expireTime ? dayjs(expireTime).valueOf() : Number.NaN
  if (Number.isFinite(expiry)) appStorage.saveAuthKey(TOKEN_EXPIRE_TIME, expiry)
}

/** The sign-in state. `appState` determines which routes the navigators have. */
export const AuthStore = types
  .model('AuthStore', {
    appState: types.optional(
      types.enumeration(['authenticating', 'in-app', 'unauthorized', 'login-failed']),
      'authenticating',
    ),
  })
  .volatile(() => ({
    isLogging: false,
    isNavigationReady: false,
  }))
  .actions((self) => ({
    userAuthorized() {
      self.appState = 'in-app'
    },
    userUnauthorized() {
      self.appState = 'unauthorized'
    },
    resetLoginError() {
      self.appState = 'unauthorized'
    },
    setLogging(isLogging: boolean) {
      self.isLogging = isLogging
    },
    logInFailure() {
      self.appState = 'login-failed'
      self.isLogging = false
    },
    onNavigationReady() {
      self.isNavigationReady = true
    },
    reset() {
      const root = getRootStore(self)
      runEach(storeResets(root), root)
    },
    fetchUserProfile: flow(function* () {
      const userId = appStorage.getAuthKey(USER_ID)
      if (!userId) throw new Error('User id is null!')
      const profile: Profile = yield loadProfile(userId)
      // Ignore the response if the user has signed out meanwhile.
      if (appStorage.getAuthKey(USER_ID) === userId) getRootStore(self).userStore.updateProfile(profile)
    }),
  }))
  .actions((self) => ({
    enterApp() {
      self.userAuthorized()
      void getRootStore(self).configStore.fetchConfig(true)
    },
    logout() {
      self.userUnauthorized()
      runEach([self.reset, ...cleanUps], getRootStore(self))
    },
  }))
  .actions((self) => {
    const authenticate = flow(function* () {
      const { userStore, configStore } = getRootStore(self)
      const isProfileHeld = Boolean(userStore.profile?.userId)
      self.appState = 'authenticating'
      if (appStorage.getBoolean(RESTART_CODE_PUSH)) appStorage.removeItem(RESTART_CODE_PUSH)
      if (!appStorage.getAuthKey(TOKEN)) return self.userUnauthorized()

      // Do not reject an expired token here: the server decides when the profile is requested.
      const isFresh = (appStorage.getNumber(TOKEN_EXPIRE_TIME) ?? 0) > Date.now()
      if (isProfileHeld && isFresh) self.fetchUserProfile().catch(() => undefined)
      else yield self.fetchUserProfile()
      configStore.init()
      self.enterApp()
    })

    return {
      /** Checks at the start of the app whether the user is still signed in. */
      middleWareHandler() {
        authenticate()
          .catch((error: unknown) => {
            crashReporter.recordError(error)
            self.logout()
          })
          .finally(() => splash.hide().catch(() => undefined))
      },

      login: flow(function* ({ accessToken }: { accessToken: string }) {
        self.isLogging = true
        try {
          const result: Awaited<ReturnType<typeof AuthServices.loginByAzureAccessToken>> =
            yield AuthServices.loginByAzureAccessToken({ accessToken })
          if (!result) throw new Error('Azure Login Failed')
          appStorage.saveAuthKey(TOKEN, result.token)
          saveExpiry(result.expireTime)
          const profile: Profile = yield loadProfile(result.userID)
          appStorage.saveAuthKey(USER_ID, result.userID)
          getRootStore(self).userStore.updateProfile(profile)
          self.enterApp()
        } catch (error) {
          crashReporter.recordError(error)
          self.logInFailure()
          identity.signOut()
        } finally {
          self.isLogging = false
        }
      }),
    }
  })

export const createAuthStore = () => types.optional(AuthStore, {})
