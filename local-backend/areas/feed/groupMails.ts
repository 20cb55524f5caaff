import { type Backend, kept } from '../../backend'
import type { ServerGroup } from '../groups-events/seedGroups'

type GroupMail = { to: string; feedId: string }

/** The mails that went out to the members of groups; none is really sent. */
export const groupMailsOf = kept((): GroupMail[] => [])

export function mailMembers(backend: Backend, { groupMail }: ServerGroup, feedId: string) {
  if (groupMail) groupMailsOf(backend).push({ to: groupMail, feedId })
}
