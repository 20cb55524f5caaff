import { applySnapshot, types } from 'mobx-state-tree'
import { i18n } from '@/i18n/i18n'

const createUserSettingDefault = () => ({
  theme: 'light',
  appLang: i18n.language,
  lang: i18n.language,
  dateFormat: 'DD/MM/YYYY',
  timeFormat: 'hh:mm',
  currency: 'VND',
  birthday: 'DAY_MONTH_YEAR' as const,
  fullYear: 'DAY_YEAR' as const,
  isNotifyBirthday: true,
  isNotifyFullYear: true,
})

const visibility = types.enumeration([
  'DO_NOT_SHOW',
  'DAY_MONTH',
  'DAY_YEAR',
  'DAY_MONTH_YEAR',
  'ONBOARD_DATE',
])

const UserSettingModel = types.model('UserSettingModel', {
  theme: types.string,
  appLang: types.string,
  lang: types.string,
  dateFormat: types.string,
  timeFormat: types.string,
  currency: types.string,
  birthday: visibility,
  fullYear: visibility,
  isNotifyBirthday: types.boolean,
  isNotifyFullYear: types.boolean,
})

type Profile = { userId: string; domain?: string; displayName?: string; avatar?: string | null }

export const UserStore = types
  .model('UserStore', {
    profile: types.maybe(types.frozen<Profile>()),
    setting: types.optional(UserSettingModel, createUserSettingDefault),
  })
  .views((self) => ({
    get selfUserId() {
      return self.profile?.userId
    },
    get selfDomain() {
      return self.profile?.domain
    },
  }))
  .actions((self) => ({
    updateProfile(profile: Profile) {
      self.profile = profile
    },
    reset() {
      applySnapshot(self, {})
    },
  }))

export const createUserStore = () => types.optional(UserStore, {})
