import type { IAnyType } from 'mobx-state-tree'
import type { ServerProfile, ServerSkill } from '../api/serverRecords'
import { SkillModel, UserModel, type UserRecord } from '../model/UserModel'
import { SkillHelper } from './SkillHelper'

/** What the app keeps of a profile besides skills and introduction, which it stores in its own form. */
const KEPT_FIELDS = [
  ...['userId', 'domain', 'roleId', 'code', 'displayName', 'fullName', 'active', 'avatar', 'coverPhoto'],
  ...['title', 'orgPath', 'description', 'seniority', 'divCode', 'departmentCode', 'department'],
  ...['lineManagerDomain', 'lineManagerName', 'office', 'seat', 'phone', 'quibo', 'workingEmail'],
  ...['personalEmail', 'address', 'joinDate', 'gender', 'dob', 'isNewUser', 'isPrivate', 'quiboId'],
  ...['userStatus', 'lastWorkingDate', 'buddy', 'buddyDomain', 'isActive', 'isConnected', 'userWallId'],
  ...['birthday', 'fullYear', 'teamLead', 'teamLeadName'],
]

type Server = ServerProfile & Record<string, unknown>

/** What the app's record cannot hold counts as not given. */
const keptOf = (server: Server) =>
  Object.fromEntries(
    KEPT_FIELDS.map((field) => {
      const value = server[field] ?? undefined
      const type = (UserModel.properties as Record<string, IAnyType | undefined>)[field]
      return [field, !type || type.is(value) ? value : undefined]
    }),
  ) as UserRecord

const skillsOf = (skills?: ServerSkill[] | null) =>
  (Array.isArray(skills) ? skills : [])
    .filter(Boolean)
    .map(SkillHelper.formatSkill)
    .filter((skill) => SkillModel.is(skill))

/** A gap in a profile shows as a gap: whoever has given no private address can still sign in. */
export const UserHelper = {
  /** The server's profile record as the app's, from which a `UserModel` is made. */
  formatUserProfile: (profile: ServerProfile): UserRecord => {
    const kept = keptOf(profile as Server)
    return {
      ...kept,
      displayName: kept.displayName ?? kept.fullName ?? kept.domain,
      isNewUser: kept.isNewUser ?? false,
      isActive: kept.isActive ?? true,
      skills: skillsOf(profile.personalSkill),
      coreValues: skillsOf(profile.coreValue),
      introduction: profile.introductionV2
        ? SkillHelper.formatIntroduction(profile.introductionV2)
        : SkillHelper.emptyIntroduction(),
      dayOfWork: String(profile.dayOfWork ?? ''),
    }
  },
}
