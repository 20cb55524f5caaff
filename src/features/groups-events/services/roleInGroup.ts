import { UserServices } from '@/features/profiles'
import type { GroupMember } from '../model/GroupRecord'

/** Asks the server for a person's role in a group. Undefined if the person is not a member. */
export async function roleInGroup(
  groupId: string,
  { userId, displayName }: Pick<GroupMember, 'userId' | 'displayName'>,
) {
  const search = { groupId, keyword: displayName, offset: 0, limit: 20 }
  const person = (await UserServices.searchUserExternalGroup(search))?.find((each) => each?.userId === userId)
  if (!person) throw new Error('The person was not found')
  return person.roleId || undefined
}
