import { useLocalStateContext } from '@/foundation/state/withLocalState'
import type { UserDetail } from '../../model/UserDetailController'

/** The state of the profile page that holds the caller. */
export const useUserDetailController = () => useLocalStateContext<UserDetail>()
