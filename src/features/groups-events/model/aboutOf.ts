import type { GroupRecord } from './GroupRecord'

/** The group's description in an app language, as HTML. */
export const aboutOf = ({ multilangContent }: GroupRecord, language: string) =>
  multilangContent[language as keyof typeof multilangContent]?.about
