import { bare, defineRoutes, lined, moving, plain } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { HrModule } from './model/otpMutations'
import type { SkillRecord, SkillType } from './model/UserModel'
import type { SelectSkillsParams } from './screens/skills/useController'
import type { Wall } from './screens/wall/wallOf'
import type { CoverAndAvatarSheetProps } from './sheets/CoverAndAvatarSheet'

export const profilesArea = defineArea({
  screens: {
    connectionList: () => import('./screens/connections/ConnectionListScreen'),
    userDetail: () => import('./screens/user-detail/UserDetailScreen'),
    userWall: () => import('./screens/wall/UserWallScreen'),
    profileStack: () => import('./screens/home/ProfileStack'),
    privacy: () => import('./screens/privacy/PrivacySettingStack'),
    introduction: () => import('./screens/introduction/IntroductionScreen'),
    selectSkills: () => import('./screens/skills/SelectSkillsScreen'),
    authenticatorOTP: () => import('./screens/otp/AuthenticationOTP'),
    setting: 'inside',
    appLanguage: 'inside',
    birthdaySettings: 'inside',
    workAnniversarySettings: 'inside',
  },
  sheets: {
    coverAndAvatar: () => import('./sheets/CoverAndAvatarSheet').then((module) => module.CoverAndAvatarSheet),
  },
})

export const profilesRoutes = defineRoutes({
  userDetail: { header: { ...plain, ...moving }, path: 'user-detail' },
  userWall: { header: { ...lined, txTitle: 'profile.userWall.posts' } },
  connectionList: { header: bare },
  authenticatorOTP: { header: { ...plain, txTitle: 'profile.authentication' } },
  introduction: {
    header: { ...lined, ...moving, txTitle: 'profile.introduction.editIntroduction', gestureEnabled: false },
    path: 'my-introduction',
  },
  selectSkills: {
    header: ({ type }) => ({
      ...lined,
      txTitle: 'profile.skills.headerTitle',
      txTitleOption: { context: type },
    }),
    needsCaller: true,
  },
  profileStack: { header: bare },
  profile: { within: 'profileStack' },
  setting: { within: 'profileStack', address: 'profile-stack/settings' },
  appLanguage: { within: 'profileStack', address: 'profile-stack/language' },
  privacy: { header: bare, path: 'privacy' },
  home: { within: 'privacy' },
  birthdaySettings: { within: 'privacy', address: 'privacy/birthday' },
  workAnniversarySettings: { within: 'privacy', address: 'privacy/work-anniversary' },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    connectionList: { userId: string }
    /** `autoConnect`: connects the user to this person once the profile has loaded. */
    userDetail: { domain: string; autoConnect?: boolean }
    /** After a reload of the web page only `domain` is left. */
    userWall: { domain: string } & Partial<Wall>
    profileStack: { screen: 'profile' | 'setting' | 'appLanguage' | 'payroll' | 'hrProfile' } | undefined
    privacy: undefined
    introduction: undefined
    selectSkills: SelectSkillsParams
    authenticatorOTP: { module: HrModule }
    setting: undefined
    appLanguage: undefined
    birthdaySettings: undefined
    workAnniversarySettings: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    coverAndAvatar: CoverAndAvatarSheetProps
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    connect: { userId: string; isConnect: boolean }
    selectSkills: { skills: SkillRecord[]; type: SkillType }
    selfProfileHasUpdate: undefined
  }
}
