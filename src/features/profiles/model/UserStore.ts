import { flow, getSnapshot, types } from 'mobx-state-tree'
import { onMutate } from 'mst-query'
import { buildConfig } from '@/foundation/config/buildConfig'
import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { sleep } from '@/foundation/helpers/sleep'
import { push, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { queryClient } from '@/foundation/query/queryClient'
import { withMutationAction } from '@/foundation/state/withMutationAction'
import { appStorage } from '@/foundation/storage/appStorage'
import { i18n } from '@/i18n/i18n'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { cropPicture } from '@/overlays/crop/cropPicture'
import { showSnackBar } from '@/overlays/hosts/calls'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crash'
import type { PictureKind } from '../api/UserFeaturesApi_V1'
import { readUserSetting, UserServices } from '../services/UserServices'
import { onMutationError } from './onMutationError'
import { RemoveAvatarCoverMutation, UpdateAvatarCoverMutation } from './pictureMutations'
import { UserModel, type UserRecord, type UserSetting, UserSettingModel } from './UserModel'

type LoadedSetting = { isAnswered: boolean; server?: UserSetting }
type PickedPicture = { path: string; width?: number; height?: number }

const LONGEST_AVATAR_SIDE = 1024
// Time for the sheet with the avatar and cover actions to close first.
const GALLERY_DELAY_MS = 500

const PRIVACY_FIELDS = ['birthday', 'isNotifyBirthday', 'fullYear', 'isNotifyFullYear'] as const
const isPrivacy = (fields: Partial<UserSetting>) => PRIVACY_FIELDS.some((field) => field in fields)
/** The valid privacy fields of a server record. Others are left out, so that their current values stay. */
const privacyOf = (server: UserSetting) =>
  Object.fromEntries(
    PRIVACY_FIELDS.filter((field) => UserSettingModel.properties[field].is(server[field])).map((field) => [
      field,
      server[field],
    ]),
  )

/** Storage key of an app language that the user has chosen and the server has not saved yet. */
const UNSENT_LANGUAGE = '@UNSENT_APP_LANG'

const createUserSettingDefault = (): UserSetting => ({
  theme: 'light',
  appLang: i18n.language,
  dateFormat: 'DD/MM/YYYY',
  timeFormat: 'hh:mm',
  lang: i18n.language,
  currency: 'VND',
  birthday: 'DAY_MONTH_YEAR',
  isNotifyBirthday: true,
  fullYear: 'DAY_YEAR',
  isNotifyFullYear: true,
})

const sayItFailed = () => showSnackBar({ txMessage: 'general.somethingWentWrong' })

const pictureField = { Avatar: 'avatar', Cover: 'coverPhoto' } as const

const cropFrame = (kind: PictureKind, { width, height }: PickedPicture) => {
  const sides = { width: width ?? LONGEST_AVATAR_SIDE, height: height ?? LONGEST_AVATAR_SIDE }
  if (kind === 'Cover') return { ...sides, isRound: false, title: 'profile.editCover' } as const
  const side = Math.round(Math.min(sides.width, sides.height, LONGEST_AVATAR_SIDE))
  return { width: side, height: side, isRound: true, title: 'profile.editAvatar' } as const
}

/** The signed-in person and their settings. */
export const UserStore = types
  .model('UserStore', {
    profile: types.maybe(UserModel),
    setting: types.optional(UserSettingModel, createUserSettingDefault),
    updateAvatarCoverMutation: types.optional(UpdateAvatarCoverMutation, {}),
    removeAvatarCoverMutation: types.optional(RemoveAvatarCoverMutation, {}),
  })
  .volatile(() => ({
    /** Which picture the next pick from the gallery replaces. */
    editCoverAvatarType: undefined as PictureKind | undefined,
    /** The user who last changed a picture: the response may arrive after another user has signed in. */
    pictureOwner: undefined as string | undefined,
    lastExchange: Promise.resolve<unknown>(undefined),
    /** Whether the settings have been loaded from the server. Until then they may be defaults. */
    isSettingKnown: false,
  }))
  .views((self) => ({
    get selfDomain() {
      return self.profile?.domain
    },
    get selfUserId() {
      return self.profile?.userId
    },
    get firstName() {
      return self.profile?.displayName.split('.')[0]
    },
    get displayName() {
      return self.profile?.displayName
    },
    get avatar() {
      return self.profile?.avatar
    },
    /** The picture that is being uploaded or removed. */
    get changingPicture(): PictureKind | undefined {
      const { updateAvatarCoverMutation: update, removeAvatarCoverMutation: removal } = self
      if (update.isLoading) return update.variables.request?.type
      return removal.isLoading ? removal.variables.request : undefined
    },
  }))
  .actions((self) => ({
    /** Tells analytics and crash reporting who uses the app. */
    async updateFirebaseService(record: Omit<UserRecord, 'skills' | 'coreValues' | 'introduction'>) {
      analytics.setUserId(record.domain)
      const properties = {
        div_code: record.divCode,
        department_code: record.departmentCode,
        department: record.department,
        office: record.office,
        working_email: record.workingEmail,
        personal_email: record.personalEmail,
      }
      for (const [name, value] of Object.entries(properties)) analytics.setUserProperty(name, value ?? '')
      crashReporter.setUserId(record.domain)
      crashReporter.setAttributes({
        env: buildConfig.env ?? '',
        domain: record.domain,
        user_id: record.userId,
      })
    },
    updateUserSetting(fields: Partial<UserSetting>) {
      self.setting = UserSettingModel.create({ ...getSnapshot(self.setting), ...fields })
    },
    reset() {
      self.setting = UserSettingModel.create(createUserSettingDefault())
      self.profile = undefined
      self.editCoverAvatarType = undefined
      self.isSettingKnown = false
      // The next user's requests must not wait for pending ones of this user.
      self.lastExchange = Promise.resolve()
    },
  }))
  .actions((self) => ({
    updateProfile(record: UserRecord) {
      self.profile = UserModel.create(record)
      void self.updateFirebaseService(record)
    },

    /** Loads the settings and applies their privacy fields. `server` is undefined if nothing is saved yet. */
    loadSetting: flow(function* () {
      const userId = self.selfUserId
      let server: UserSetting | undefined
      try {
        server = yield readUserSetting()
      } catch {
        return { isAnswered: false }
      }
      // Ignore the response if another user has signed in meanwhile.
      if (self.selfUserId !== userId) return { isAnswered: false }
      if (server) self.updateUserSetting(privacyOf(server))
      self.isSettingKnown = true
      return { isAnswered: true, server }
    }),

    /**
     * Runs settings requests one after another. Each save sends the whole record, and one that was built
     * while an earlier save is pending would undo that save.
     */
    queueSettingsRequest<T>(exchange: () => Promise<T>): Promise<T> {
      const result = self.lastExchange.then(exchange)
      self.lastExchange = result.catch(() => undefined)
      return result
    },
  }))
  .actions((self) => ({
    sendSetting: flow(function* (fields: Partial<UserSetting>) {
      const userId = self.selfUserId
      // A save sends the whole record. Load it first: an outdated value could show a birthday again that was
      // hidden on another device.
      const { isAnswered, server }: LoadedSetting = yield self.loadSetting()
      if (!isAnswered) return false
      const isSaved: boolean = yield UserServices.updateUserSetting({
        ...getSnapshot(self.setting),
        appLang: server?.appLang ? LanguageHelper.decodeLang(server.appLang) : i18n.language,
        ...fields,
      })
      if (!isPrivacy(fields)) return isSaved
      if (!isSaved) {
        // The settings may have been saved although the response was lost.
        const { server: now }: LoadedSetting = yield self.loadSetting()
        return (
          Boolean(now) &&
          Object.entries(fields).every(([name, value]) => now?.[name as keyof UserSetting] === value)
        )
      }
      if (self.selfUserId === userId) self.updateUserSetting(fields)
      return true
    }),
  }))
  .actions((self) => ({
    /**
     * Saves settings. Privacy settings change here only once the server has saved them, all others at once.
     * An app language that could not be saved is sent again at the next start.
     */
    postUserSetting: flow(function* (fields: Partial<UserSetting>) {
      const userId = self.selfUserId
      if (!userId) return false // a settings screen saves on unmount, also when sign-out unmounts it
      if (!isPrivacy(fields)) self.updateUserSetting(fields)
      if (fields.appLang) appStorage.saveString(UNSENT_LANGUAGE, fields.appLang)
      const isSaved: boolean = yield self.queueSettingsRequest(async () =>
        self.selfUserId === userId ? self.sendSetting(fields) : false,
      )
      if (self.selfUserId !== userId) return false
      if (isSaved && fields.appLang === appStorage.getString(UNSENT_LANGUAGE)) {
        appStorage.removeItem(UNSENT_LANGUAGE)
      }
      if (isPrivacy(fields) && !isSaved) sayItFailed()
      return isSaved
    }),
  }))
  .actions((self) => ({
    /** Loads the settings and switches to the saved app language, unless a newer choice is still unsaved. */
    fetchUserSettings: flow(function* () {
      const { isAnswered, server }: LoadedSetting = yield self.queueSettingsRequest(self.loadSetting)
      const unsent = appStorage.getString(UNSENT_LANGUAGE)
      if (isAnswered && unsent) return void (yield self.postUserSetting({ appLang: unsent }))
      if (!server) throw new Error('User setting not found')
      const saved = LanguageHelper.decodeLang(server.appLang)
      const isKnown = (LANGUAGE_LIST_WITH_PRIORITY as string[]).includes(saved)
      if (!isKnown || saved === i18n.language) return
      self.updateUserSetting({ appLang: saved })
      yield i18n.changeLanguage(saved)
    }),

    /** Opens the gallery. The screen then passes the picked photo to `editAvatarCover`. */
    onChangeAvatarAndCover: flow(function* (kind: PictureKind) {
      self.editCoverAvatarType = kind
      const isStillHere = screenStaysInFront()
      yield sleep(GALLERY_DELAY_MS)
      // `navigate` would go back to a gallery that is still open below.
      if (isStillHere()) push('galleryMedia', { limit: 1, type: 'Photos' })
    }),

    editAvatarCover: flow(function* (media: PickedPicture) {
      const type = self.editCoverAvatarType
      if (!type) return
      // Reset, so that a photo picked later for another purpose does not become a profile picture.
      self.editCoverAvatarType = undefined
      let cropped: Awaited<ReturnType<typeof cropPicture>>
      try {
        cropped = yield cropPicture({ path: media.path, ...cropFrame(type, media) })
      } catch {
        sayItFailed() // the device cannot decode the file as an image
      }
      if (!cropped) return
      self.pictureOwner = self.selfUserId
      const { path: filePath, mime } = cropped
      yield self.updateAvatarCoverMutation.mutate({
        request: { type, mime, filePath, fileName: `${Date.now()}.jpg` },
      })
    }),

    removeAvatarAndCover(kind: PictureKind) {
      self.pictureOwner = self.selfUserId
      return self.removeAvatarCoverMutation.mutate({ request: kind })
    },

    showPicture(picture: string | null, kind?: PictureKind) {
      if (!self.profile || !kind || self.pictureOwner !== self.selfUserId) return
      self.profile[pictureField[kind]] = picture
      // Cached posts, comments and people lists contain the old avatar.
      if (kind === 'Avatar') void queryClient.invalidateQueries()
    },
  }))
  .actions((self) => ({
    /** Runs after a failed change. If only the response was lost, the server already has the new picture. */
    reloadPictures: flow(function* () {
      const userId = self.selfUserId
      if (!userId || self.pictureOwner !== userId) return
      const now: UserRecord | undefined = yield UserServices.getUserProfileById(userId)
      if (self.selfUserId !== userId) return
      let isChanged = false
      for (const kind of ['Avatar', 'Cover'] as const) {
        const field = pictureField[kind]
        if (!now || (now[field] || null) === (self.profile?.[field] || null)) continue
        self.showPicture(now[field] || null, kind)
        isChanged = true
      }
      if (!isChanged) sayItFailed()
    }),
  }))
  .actions(
    withMutationAction((self) => {
      const { profile, updateAvatarCoverMutation, removeAvatarCoverMutation } = self
      onMutate(updateAvatarCoverMutation, (answer, { variables }) => {
        if (answer) self.showPicture(answer, variables.request?.type)
      })
      onMutate(removeAvatarCoverMutation, (_, { variables }) => self.showPicture(null, variables.request))
      onMutationError(
        self,
        [updateAvatarCoverMutation, removeAvatarCoverMutation],
        () => void self.reloadPictures(),
      )
      if (profile) void self.updateFirebaseService(getSnapshot(profile) as UserRecord)
    }),
  )

export const createUserStore = () => types.optional(UserStore, {})
