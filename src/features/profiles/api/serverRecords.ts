import type { SkillType, UserOverviewRecord, UserRecord } from '../model/UserModel'

// Types of the back end's requests and responses. Their maps by language use the server's language codes.

export type Envelope<T> = { data?: T | null; error?: unknown }

export interface ServerSkill {
  skillId: string
  type: SkillType
  multiLanguageData?: Record<string, { displayName?: string | null } | null | undefined> | null
}

export interface ServerIntroduction {
  multiLanguageData?: Record<string, { description: string } | null | undefined> | null
  priorityLanguage?: string | null
}

export type ServerProfile = Omit<UserRecord, 'skills' | 'coreValues' | 'introduction'> & {
  personalSkill?: ServerSkill[] | null
  coreValue?: ServerSkill[] | null
  introductionV2?: ServerIntroduction | null
}

export interface ServerConnections {
  totalConnectToYou?: number
  totalConnecting?: number
  listConnectToYou?: ConnectionRecord[]
  listConnecting?: ConnectionRecord[]
}

export type ConnectionRecord = UserOverviewRecord & { isConnected?: boolean | null }
