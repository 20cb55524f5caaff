import { type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { USER_SETTING_DISPLAY } from '@/foundation/constants/AppConstants'

const text = types.maybeNull(types.string)
const anything = types.frozen<any>()

/** The short user record in people lists and inside other records. `domain` is the account name. */
export const UserOverviewModel = types.model('UserOverview', {
  userId: types.identifier,
  domain: types.string,
  displayName: types.string,
  userWallId: text,
  roleId: types.maybeNull(anything),
  title: text,
  avatar: text,
  department: text,
  phone: text,
  workingEmail: text,
  quibo: text,
})

/** "PERSONAL" entries are a person's skills, "CORPORATE" ones the core values. */
export const SkillType = types.enumeration('SkillType', ['DEFAULT', 'PERSONAL', 'CORPORATE'])
export type SkillType = SnapshotIn<typeof SkillType>

export const SkillModel = types.model('Skill', {
  id: types.string,
  type: SkillType,
  /** By app language. */
  skillName: types.frozen<Partial<Record<string, string>>>(),
})

export const IntroductionModel = types.model('Introduction', {
  /** By app language; a language may be missing. */
  multiLanguageData: types.frozen<Partial<Record<string, { description: string }>>>(),
  /** Missing if the user has not written an introduction. */
  defaultLang: types.frozen<string | undefined>(),
})

/** A full profile. Dates and `dayOfWork` are display texts that the server has formatted. */
export const UserModel = UserOverviewModel.named('User')
  .props({
    code: text,
    fullName: types.maybe(types.string),
    coverPhoto: text,
    seniority: anything,
    divCode: text,
    departmentCode: text,
    lineManagerDomain: text,
    lineManagerName: text,
    office: text,
    personalEmail: types.maybe(types.string),
    joinDate: text,
    gender: types.maybe(types.string),
    dob: text,
    dayOfWork: text,
    isNewUser: types.boolean,
    isPrivate: types.maybeNull(types.boolean),
    quiboId: text,
    userStatus: text,
    buddy: text,
    buddyDomain: text,
    isActive: types.boolean,
    isConnected: types.maybeNull(types.boolean),
    skills: types.array(SkillModel),
    introduction: types.maybeNull(IntroductionModel),
    coreValues: types.array(SkillModel),
    teamLead: text,
    teamLeadName: text,
  })
  .views((self) => ({
    get isSystemAccount() {
      return !self.title || self.title === 'System Account'
    },
  }))
  .actions((self) => ({
    changeIsConnect(value: boolean) {
      self.isConnected = value
    },
  }))

export const ThemeType = types.enumeration('ThemeType', ['dark', 'light'])

/** How a birthday or a work anniversary is shown to others. */
export const visibleSetting = types.enumeration('visibleSetting', [...USER_SETTING_DISPLAY])

export const UserSettingModel = types.model('UserSetting', {
  appLang: types.frozen<string>(),
  currency: text,
  dateFormat: text,
  lang: types.maybeNull(types.frozen<string>()),
  theme: ThemeType,
  timeFormat: text,
  birthday: visibleSetting,
  fullYear: visibleSetting,
  isNotifyBirthday: types.boolean,
  isNotifyFullYear: types.boolean,
})

/** A person's role in a group. "ANONYMOUS" if they have none. */
export const FeedUserRoleType = types.enumeration('FeedUserRoleType', [
  'MEMBER',
  'EXPERT',
  'ADMIN',
  'ANONYMOUS',
])

export type UserOverviewRecord = SnapshotIn<typeof UserOverviewModel>
export type UserRecord = SnapshotIn<typeof UserModel>
export type User = Instance<typeof UserModel>
export type SkillRecord = SnapshotIn<typeof SkillModel>
export type IntroductionRecord = SnapshotIn<typeof IntroductionModel>
export type UserSetting = SnapshotIn<typeof UserSettingModel>
