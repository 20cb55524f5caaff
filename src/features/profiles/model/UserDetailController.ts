import { reaction } from 'mobx'
import { addDisposer, flow, type Instance, isAlive, types } from 'mobx-state-tree'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { isGiven } from '@/foundation/helpers/contactActions'
import { push } from '@/foundation/navigation/navigationService'
import { Load } from '@/foundation/state/Load'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import { i18n } from '@/i18n/i18n'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { askUsers, UserServices } from '../services/UserServices'
import { connectPerson } from './connectPerson'
import { type SkillRecord, UserModel, type UserRecord } from './UserModel'

const appLanguage = () => i18n.language as AppLanguageCode

/** State and actions of a profile page: the profile, its display language, contact and translation. */
export const UserDetailController = types
  .model('UserDetailController', {
    isConnectingUser: false,
    isSeeFullIntroduction: false,
    profile: types.maybe(UserModel),
    addressing: types.maybe(types.string),
    /** Machine translations made on this screen, by app language. */
    introduceTranslated: types.map(types.string),
    currentLang: types.optional(types.frozen<AppLanguageCode>(), appLanguage),
    isTranslating: false,
  })
  .volatile(() => ({
    page: new Load(),
    /** The app language in which `addressing` is worded. */
    addressingLang: undefined as AppLanguageCode | undefined,
  }))
  .views((self) => ({
    get isLoadingProfile() {
      return self.page.isWaiting || self.page.isAsking
    },
    /** Whether the profile belongs to another user. True until a profile has loaded. */
    get isGuest() {
      return getAuthKey('@USERID') !== self.profile?.userId
    },
    /** The profile owner's introduction, by app language. */
    get introductionTexts() {
      return self.profile?.introduction?.multiLanguageData
    },
  }))
  .views((self) => {
    const named = (skills: readonly SkillRecord[] = []) =>
      skills.filter(({ skillName }) => skillName[self.currentLang])
    return {
      get skillByLang() {
        return named(self.profile?.skills)
      },
      get coreValuesByLang() {
        return named(self.profile?.coreValues)
      },
      get introduction() {
        const texts = self.introductionTexts
        const ownLang = self.profile?.introduction?.defaultLang ?? ''
        return (
          self.introduceTranslated.get(self.currentLang) ||
          texts?.[self.currentLang]?.description ||
          texts?.[ownLang]?.description ||
          undefined
        )
      },
      /** The first language that has an introduction text. */
      get writtenLang() {
        return LANGUAGE_LIST_WITH_PRIORITY.find((code) => self.introductionTexts?.[code]?.description)
      },
    }
  })
  .views((self) => ({
    get hasIntroduction() {
      const { profile, introduction, skillByLang, coreValuesByLang } = self
      return !!profile && (!!introduction || skillByLang.length > 0 || coreValuesByLang.length > 0)
    },
    /** The language to show first: the viewer's app language if the introduction has a text in it. */
    getInitLang(): AppLanguageCode {
      const texts = self.introductionTexts
      const ownLang = self.profile?.introduction?.defaultLang as AppLanguageCode | undefined
      const reader = appLanguage()
      if (!texts || texts[reader]?.description) return reader
      if (ownLang && ownLang !== reader && texts[ownLang]) return ownLang
      const preferred = (['vi', 'en'] as const).find((code) => texts[code]?.description)
      return preferred ?? self.writtenLang ?? reader
    },
  }))
  .actions((self) => ({
    changeLang(code: AppLanguageCode) {
      self.currentLang = code
    },
    seeMoreIntroduction() {
      self.isSeeFullIntroduction = true
    },
    showProfile(record: UserRecord) {
      const isFirst = !self.profile
      self.profile = record as typeof self.profile
      // A refetch must not reset the language that the viewer has chosen.
      if (isFirst) self.currentLang = self.getInitLang()
    },
    onEmitterConnectUser(userId: string, isConnect: boolean) {
      const { profile } = self
      if (profile?.userId === userId && profile.isConnected !== isConnect) profile.changeIsConnect(isConnect)
    },

    fetchAddressing: flow(function* () {
      const { profile, isGuest, addressingLang } = self
      const language = appLanguage()
      if (!isGuest || !profile?.domain || addressingLang === language) return
      const text: string | undefined = yield UserServices.getAddressing({ domain: profile.domain, language })
      if (!isAlive(self) || !text || language !== appLanguage()) return
      self.addressing = text
      self.addressingLang = language
    }),

    /** Runs one translation at a time. If it fails, the original text is stored in its place. */
    translateIntroduction: flow(function* () {
      const target = self.currentLang
      const source = self.writtenLang && self.introductionTexts?.[self.writtenLang]?.description
      if (self.isTranslating || !source) return
      self.isTranslating = true
      const text: string = yield UtilServices.translate(source, target)
      if (!isAlive(self)) return
      self.introduceTranslated.set(target, text)
      self.isTranslating = false
    }),

    /** Does not change `isConnected` itself: the "connect" event does, once the server has responded. */
    connectUser: flow(function* (status: boolean) {
      if (!self.profile) return
      const { userId, displayName } = self.profile
      self.isConnectingUser = true
      yield connectPerson({ userId, displayName }, status)
      if (isAlive(self)) self.isConnectingUser = false
    }),
  }))
  .actions((self) => ({
    async fetchUser(domain: string) {
      if (!domain) return
      await self.page.ask(() => askUsers.getUserProfileByDomain(domain), self.showProfile)
      if (isAlive(self)) void self.fetchAddressing()
    },

    onSeeTranslation() {
      showBottomSheet('languages', {
        props: {
          currentLanguage: self.currentLang,
          currentDefaultLanguage: self.getInitLang(),
          defaultLanguageList: LANGUAGE_LIST_WITH_PRIORITY,
          ortherLanguageList: [],
          onChangeLang: self.changeLang,
        },
      })
    },

    onPhoneCall() {
      const domain = self.profile?.domain
      if (domain) void NativeHelper.phoneCall({ domain })
    },
    onPressQuiboContact() {
      if (!self.profile?.domain) return
      const { domain, displayName } = self.profile
      void NativeHelper.openQuiboApp({ displayName, domain })
    },
    onPressTeamsContact() {
      if (!self.profile) return
      const { workingEmail, displayName } = self.profile
      if (isGiven(workingEmail)) void NativeHelper.openTeamsApp(workingEmail, displayName)
      else showSnackBar({ txMessage: 'profile.message.cantContactTeam', tOptions: { name: displayName } })
    },
    onPressMailContact() {
      const address = self.profile?.workingEmail
      if (address) void NativeHelper.sendEmail(address)
    },
    onGoToLineManager() {
      const { domain, lineManagerDomain } = self.profile ?? {}
      if (lineManagerDomain && lineManagerDomain !== domain) push('userDetail', { domain: lineManagerDomain })
    },

    /** The app language may change while the page is open, when the user's settings have loaded. */
    followAppLanguage() {
      if (!self.profile) return
      self.currentLang = self.getInitLang()
      void self.fetchAddressing()
    },
  }))
  .actions((self) => ({
    afterCreate() {
      i18n.on('languageChanged', self.followAppLanguage)
      addDisposer(self, () => i18n.off('languageChanged', self.followAppLanguage))

      const translateIfNeeded = (code?: AppLanguageCode) => {
        if (!code) return
        const isReadable = self.introductionTexts?.[code]?.description || self.introduceTranslated.has(code)
        if (self.introductionTexts && self.isGuest && !isReadable) void self.translateIntroduction()
      }
      addDisposer(
        self,
        // If the language changes during a translation, the new one is translated afterwards.
        reaction(() => (self.isTranslating ? undefined : self.currentLang), translateIfNeeded),
      )
    },
  }))

export type UserDetail = Instance<typeof UserDetailController>
