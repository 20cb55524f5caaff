import type { GroupRecord } from './GroupRecord'

/** How the group describes itself in an app language, as HTML. */
export const aboutOf = ({ multilangContent }: GroupRecord, language: string) =>
  multilangContent[language as keyof typeof multilangContent]?.about
