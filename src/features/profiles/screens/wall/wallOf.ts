import { getAuthKey } from '@/foundation/storage/appStorage'
import type { UserRecord } from '../../model/UserModel'

/** A wall is a group whose posts belong to one person. */
export type WallGroup = { categoryId: 4; createdUserId: string; id: string; name: string }

/** `isConnected`: the signed-in user may react to the posts and comment on them. */
export type Wall = { group: WallGroup; isConnected: boolean }

type Owner = Pick<UserRecord, 'userId' | 'userWallId' | 'displayName' | 'isConnected'>

export const wallOf = ({ userId, userWallId, displayName, isConnected }: Owner): Wall => ({
  group: { categoryId: 4, createdUserId: userId, id: userWallId ?? '', name: displayName },
  isConnected: userId === getAuthKey('@USERID') || isConnected === true,
})
