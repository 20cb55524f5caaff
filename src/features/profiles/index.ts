// What other features may import. Components are exported from `components`, so that code without UI can
// import this file.
export type { ConnectionRecord } from './api/serverRecords'
export type { PictureKind } from './api/UserFeaturesApi_V1'
export {
  FeedUserRoleType,
  IntroductionModel,
  SkillModel,
  type User,
  UserModel,
  UserOverviewModel,
  type UserOverviewRecord,
  type UserRecord,
  type UserSetting,
  UserSettingModel,
  visibleSetting,
} from './model/UserModel'
export { allColleagues, firstColleagues } from './queries/colleagueSources'
export { useColleagues } from './queries/useColleagues'
export { updateUserProfile, userQueryKeys } from './queries/userQueryKeys'
export { isOutsider, withOutsiders } from './services/outsiders'
export { UserServices } from './services/UserServices'
