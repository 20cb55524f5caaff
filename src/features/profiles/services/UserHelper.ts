import type { ServerProfile } from '../api/serverRecords'
import type { UserRecord } from '../model/UserModel'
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

export const UserHelper = {
  /** The server's profile record as the app's, from which a `UserModel` is made. */
  formatUserProfile: (profile: ServerProfile): UserRecord => {
    const server = profile as ServerProfile & Record<string, unknown>
    return {
      ...(Object.fromEntries(KEPT_FIELDS.map((field) => [field, server[field]])) as UserRecord),
      skills: (profile.personalSkill ?? []).map(SkillHelper.formatSkill),
      coreValues: (profile.coreValue ?? []).map(SkillHelper.formatSkill),
      introduction: profile.introductionV2
        ? SkillHelper.formatIntroduction(profile.introductionV2)
        : SkillHelper.emptyIntroduction(),
      dayOfWork: profile.dayOfWork ?? '',
    }
  },
}
