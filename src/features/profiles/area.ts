import type { Area } from '@/foundation/registries/areas'

export const profilesArea: Area = {
  screens: {
    connectionList: () => import('./screens/connections/ConnectionListScreen'),
    userDetail: () => import('./screens/user-detail/UserDetailScreen'),
    userWall: () => import('./screens/wall/UserWallScreen'),
    profileStack: () => import('./screens/home/ProfileStack'),
    privacy: () => import('./screens/privacy/PrivacySettingStack'),
    introduction: () => import('./screens/introduction/IntroductionScreen'),
    selectSkills: () => import('./screens/skills/SelectSkillsScreen'),
    authenticatorOTP: () => import('./screens/otp/AuthenticationOTP'),
  },
  sheets: {
    coverAndAvatar: () => import('./sheets/CoverAndAvatarSheet').then((module) => module.CoverAndAvatarSheet),
  },
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    connectionList: { userId: string }
    /** `autoConnect`: the reader has asked to be connected with this person. */
    userDetail: { domain: string; autoConnect?: boolean }
    userWall: any
    profileStack: any
    privacy: undefined
    introduction: undefined
    selectSkills: any
    authenticatorOTP: any
    setting: undefined
    appLanguage: undefined
    birthdaySettings: undefined
    workAnniversarySettings: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    coverAndAvatar: any
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    connect: { userId: string; isConnect: boolean }
    selectSkills: { skills: any; type: any }
    selfProfileHasUpdate: undefined
  }
}
