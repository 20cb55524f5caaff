import { type Backend, kept } from '../../backend'
import type { ServerGroup } from '../groups-events/seedGroups'

type GroupMail = { to: string; feedId: string }

/** Mails to the members of groups. They are recorded, but not sent. */
export const groupMailsOf = kept((): GroupMail[] => [])

export function mailMembers(backend: Backend, { groupMail }: ServerGroup, feedId: string) {
  if (groupMail) groupMailsOf(backend).push({ to: groupMail, feedId })
}
