import type { IAnyType } from 'mobx-state-tree'
import type { ServerProfile, ServerSkill } from '../api/serverRecords'
import { SkillModel, UserModel, type UserRecord } from '../model/UserModel'
import { SkillHelper } from './SkillHelper'

/** Profile fields that are copied as they are. Skills and introduction are converted separately. */
const KEPT_FIELDS = [
  ...['userId', 'domain', 'roleId', 'code', 'displayName', 'fullName', 'active', 'avatar', 'coverPhoto'],
  ...['title', 'orgPath', 'description', 'seniority', 'divCode', 'departmentCode', 'department'],
  ...['lineManagerDomain', 'lineManagerName', 'office', 'seat', 'phone', 'quibo', 'workingEmail'],
  ...['personalEmail', 'address', 'joinDate', 'gender', 'dob', 'isNewUser', 'isPrivate', 'quiboId'],
  ...['userStatus', 'lastWorkingDate', 'buddy', 'buddyDomain', 'isActive', 'isConnected', 'userWallId'],
  ...['birthday', 'fullYear', 'teamLead', 'teamLeadName'],
]

type Server = ServerProfile & Record<string, unknown>

/** A value of a type that `UserModel` does not accept counts as missing. */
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

/** Accepts incomplete profiles: a missing private e-mail address, for example, must not prevent sign-in. */
export const UserHelper = {
  /** Converts the server's profile into a snapshot for `UserModel`. */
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
