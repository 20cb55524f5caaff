import { comparer, reaction } from 'mobx'
import { addDisposer, applySnapshot, flow, type SnapshotIn, types } from 'mobx-state-tree'
import { AppState } from 'react-native'
import { getRootStore } from '@/foundation/state/getRootStore'
import { appStorage } from '@/foundation/storage/appStorage'
import { ConfigServices } from './ConfigServices'

const CACHE_KEY = '@CONFIG_STORE_CACHE'

const text = types.maybeNull(types.string)

const LogoModel = types.model('LogoModel', { id: text, name: text, logoUrl: text, scope: text })

const ThemeColorsModel = types.model('ThemeColorsModel', {
  '--ep-primary-1': text,
  '--ep-primary-2': text,
  '--ep-primary-3': text,
  '--ep-primary-4': text,
  '--ep-primary-5': text,
  '--ep-primary-6': text,
  '--ep-primary-color': text,
})

const ThemeModel = types.model('ThemeModel', {
  id: text,
  name: text,
  colors: types.maybeNull(ThemeColorsModel),
  scope: text,
})

const TranslationModel = types.model('TranslationModel', { language: text, name: text })

const MenuItemModel = types.model('MenuItemModel', {
  key: text,
  nameDefault: text,
  order: types.maybeNull(types.number),
  iconUrl: text,
  translations: types.optional(types.array(TranslationModel), [], [undefined, null]),
})

const MenuModel = types.model('MenuModel', {
  id: text,
  name: text,
  menuItems: types.array(MenuItemModel),
  scope: text,
})

export type PersonalizationPayload = {
  logo?: SnapshotIn<typeof LogoModel> | null
  theme?: SnapshotIn<typeof ThemeModel> | null
  menu?: SnapshotIn<typeof MenuModel> | null
}

const readCache = () => appStorage.getObject<PersonalizationPayload>(CACHE_KEY)
const readUserId = () => appStorage.getAuthKey('@USERID')

/** The company's logo, colours and main menu for the signed-in user. */
export const ConfigStore = types
  .model('ConfigStore', {
    isLoading: false,
    logo: types.maybeNull(LogoModel),
    theme: types.maybeNull(ThemeModel),
    menu: types.maybeNull(MenuModel),
  })
  .volatile(() => ({
    /** The last payload of each part, to skip parts that have not changed. */
    given: {} as PersonalizationPayload,
  }))
  .actions((self) => ({
    setLoading(isLoading: boolean) {
      self.isLoading = isLoading
    },
    setConfigData(config: PersonalizationPayload) {
      for (const part of ['logo', 'theme', 'menu'] as const) {
        if (config[part] == null || comparer.structural(config[part], self.given[part])) continue
        try {
          Object.assign(self, { [part]: config[part] })
          self.given = { ...self.given, [part]: config[part] }
        } catch {
          // Invalid data leaves this part unchanged and does not stop the others.
        }
      }
    },
    reset() {
      self.given = {}
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    init() {
      const cached = readCache()
      if (cached) self.setConfigData(cached)
    },
    fetchConfig: flow(function* (force: boolean = false) {
      self.setLoading(true)
      try {
        const userId = readUserId()
        const config: PersonalizationPayload | null = yield ConfigServices.fetchConfig()
        // Ignore the response if the signed-in user has changed since the request.
        if (!config || !userId || readUserId() !== userId) return
        const cached = readCache()
        if (!comparer.structural(cached, config)) appStorage.saveObject(CACHE_KEY, config)
        if (force || !cached) self.setConfigData(config)
      } finally {
        self.setLoading(false)
      }
    }),
  }))
  .actions((self) => ({
    afterAttach() {
      self.init()

      let lastState = 'active'
      const refreshOnReturn = () =>
        AppState.addEventListener('change', (state) => {
          const isBack = state === 'active' && lastState !== 'active'
          lastState = state
          if (!isBack) return
          self.init()
          void self.fetchConfig()
        })

      let subscription: { remove: () => void } | undefined
      const root = getRootStore(self)
      const stop = reaction(
        () => Boolean(root.userStore.selfUserId) && root.authStore.appState === 'in-app',
        (isSignedIn) => {
          subscription?.remove()
          subscription = isSignedIn ? refreshOnReturn() : undefined
        },
        { fireImmediately: true },
      )
      addDisposer(self, () => {
        stop()
        subscription?.remove()
      })
    },
  }))

export const createConfigStore = () => types.optional(ConfigStore, {})
