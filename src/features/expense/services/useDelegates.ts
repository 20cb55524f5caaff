import { useEffect, useState } from 'react'
import { UserServices } from '@/features/profiles'
import { useStores } from '@/foundation/state/useStores'

type Person = NonNullable<Awaited<ReturnType<typeof UserServices.getUserProfileByDomain>>>
type Delegates = {
  teamLeader?: Person
  lineManager?: Person
  /** Both people have been looked up. */
  isComplete: boolean
}

/** The user's team leader and line manager, who are offered as delegates first. Leaves out the user. */
export function useDelegates(): Delegates {
  const { userId = '', domain, teamLead, lineManagerDomain } = useStores().userStore.profile ?? {}
  const [delegates, setDelegates] = useState<Delegates>({ isComplete: false })
  useEffect(() => {
    let isOpen = true
    const find = (account?: string | null) =>
      account && account !== domain ? UserServices.getUserProfileByDomain(account) : undefined
    async function look() {
      // The stored profile is as old as the start of the app. The user may have a new manager since.
      const own = (await UserServices.getUserProfileById(userId)) ?? { teamLead, lineManagerDomain }
      const lineManager = await find(own.lineManagerDomain)
      if (isOpen) setDelegates({ lineManager, isComplete: false })
      const teamLeader = isOpen ? await find(own.teamLead) : undefined
      if (isOpen) setDelegates({ lineManager, teamLeader, isComplete: true })
    }
    void look()
    return () => {
      isOpen = false
    }
  }, [userId, domain, teamLead, lineManagerDomain])
  return delegates
}
