import { SkillApi, type SkillSearch } from '../api/SkillApi'
import type { IntroductionRecord, SkillRecord, UserRecord } from '../model/UserModel'
import { SkillHelper } from './SkillHelper'
import { UserHelper } from './UserHelper'

export type SkillPage = { data: SkillRecord[]; totalElements: number }

const offerNew = ({ type, searchText }: SkillSearch): SkillPage =>
  searchText
    ? { data: [SkillHelper.generateSkill(type, searchText)], totalElements: 1 }
    : { data: [], totalElements: 0 }

/** One page of skills. If none match, the search text is offered as a new skill. Throws on failure. */
export async function findSkills(search: SkillSearch): Promise<SkillPage> {
  const { data: answer } = await SkillApi.getListSkill(search)
  if (!answer.data) throw new Error('The answer holds no skills')
  if (!answer.data.length) return offerNew(search)
  return {
    totalElements: answer.totalElements,
    data: answer.data.filter(Boolean).map(SkillHelper.formatSkill),
  }
}

export const SkillServices = {
  getListSkill: (search: SkillSearch) => findSkills(search).catch(() => offerNew(search)),

  /** Saves the introduction and all skills. Resolves with the updated profile, or `undefined` on failure. */
  saveIntroduction: async ({
    introduction,
    skills,
  }: {
    introduction: Pick<IntroductionRecord, 'multiLanguageData'>
    skills: SkillRecord[]
  }): Promise<UserRecord | undefined> => {
    try {
      const { data: profile } = (
        await SkillApi.saveIntroduction({
          skills: SkillHelper.formatSkillListWithTempId(skills),
          introductions: SkillHelper.formatIntroductionBackward(introduction),
        })
      ).data
      if (!profile || typeof profile !== 'object') throw new Error(String(profile))
      return UserHelper.formatUserProfile(profile)
    } catch {
      return undefined
    }
  },
}
