import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { decodeLang, encodeLang, formatMultilangContent } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import type { ServerIntroduction, ServerSkill } from '../api/serverRecords'
import type { IntroductionRecord, SkillRecord, SkillType } from '../model/UserModel'

const TEMPORARY = 'SKILL-TEMP'

const forEachLanguage = <T>(make: (code: AppLanguageCode) => T) =>
  Object.fromEntries(LANGUAGE_LIST_WITH_PRIORITY.map((code) => [code, make(code)])) as Record<
    AppLanguageCode,
    T
  >

const backwardFormatSkill = ({ id, type, skillName }: SkillRecord): ServerSkill => ({
  skillId: id,
  type,
  multiLanguageData: Object.fromEntries(
    LANGUAGE_LIST_WITH_PRIORITY.map((code) => [encodeLang(code), { displayName: skillName[code] }]),
  ),
})

/** Converts skills and introductions between the server's language codes and the app's. */
export const SkillHelper = {
  isTempSkill: ({ id }: Pick<SkillRecord, 'id'>) => id.startsWith(TEMPORARY),

  /** A new skill typed by the user, which the server does not have yet. The same text gives the same id. */
  generateSkill: (type: SkillType, text = ''): SkillRecord => ({
    id: `${TEMPORARY}-${text}`,
    skillName: forEachLanguage(() => text),
    type,
  }),

  /** A language without a name gets that of another language. */
  formatSkill: ({ skillId, type, multiLanguageData }: ServerSkill): SkillRecord => {
    const names = formatMultilangContent(multiLanguageData)
    return {
      id: skillId,
      type,
      skillName: forEachLanguage((code) => names[code].displayName ?? undefined),
    }
  },

  backwardFormatSkill,

  /** Skills are sent without ids: the server matches them by name. */
  formatSkillListWithTempId: (skills: SkillRecord[]): Omit<ServerSkill, 'skillId'>[] =>
    skills.map((skill) => {
      const { skillId: _, ...rest } = backwardFormatSkill(skill)
      return rest
    }),

  formatIntroduction: ({ multiLanguageData, priorityLanguage }: ServerIntroduction): IntroductionRecord => ({
    multiLanguageData: forEachLanguage((code) => {
      const text = multiLanguageData?.[encodeLang(code)]
      return typeof text?.description === 'string' ? text : undefined
    }),
    defaultLang: priorityLanguage ? decodeLang(priorityLanguage) : i18n.language,
  }),

  /** Languages without a text are left out. */
  formatIntroductionBackward: ({
    multiLanguageData,
  }: Pick<IntroductionRecord, 'multiLanguageData'>): Pick<ServerIntroduction, 'multiLanguageData'> => ({
    multiLanguageData: Object.fromEntries(
      LANGUAGE_LIST_WITH_PRIORITY.flatMap((code) => {
        const description = multiLanguageData[code]?.description
        return description ? [[encodeLang(code), { description }]] : []
      }),
    ),
  }),

  emptyIntroduction: (): IntroductionRecord => ({
    multiLanguageData: forEachLanguage(() => ({ description: '' })),
  }),
}
