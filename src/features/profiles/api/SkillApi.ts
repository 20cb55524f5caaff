import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { SkillType } from '../model/UserModel'
import type { ServerIntroduction, ServerProfile, ServerSkill } from './serverRecords'

export type SkillSearch = {
  searchText?: string
  /** App language in which the names are searched. */
  lang: string
  type: SkillType
  /** Counts from 1. */
  page: number
  size: number
}

export const SkillApi = {
  getListSkill: ({ searchText = '', lang, type, page, size }: SkillSearch) =>
    apiClient.post<{ data?: ServerSkill[]; totalElements: number }>(
      '/users/v2/skills/listSkillOfUser',
      { searchText, flag: LanguageHelper.encodeLang(lang) },
      { params: { type, isMobile: true, page, size } },
    ),

  saveIntroduction: (profile: {
    skills: Omit<ServerSkill, 'skillId'>[]
    introductions: Pick<ServerIntroduction, 'multiLanguageData'>
  }) => apiClient.post<{ data?: ServerProfile }>('/users/v2/skills/saveIntroductionAndSkills', profile),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    SkillApi: typeof SkillApi
  }
}
registerApis({ SkillApi })
