import { useLocalStateContext } from '@/foundation/state/withLocalState'
import type { UserDetail } from '../../model/UserDetailController'

/** The state of the profile page that contains the calling component. */
export const useUserDetailController = () => useLocalStateContext<UserDetail>()
