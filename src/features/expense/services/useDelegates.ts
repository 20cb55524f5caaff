import { useEffect, useState } from 'react'
import { UserServices } from '@/features/profiles'
import { useStores } from '@/foundation/state/useStores'

type Person = NonNullable<Awaited<ReturnType<typeof UserServices.getUserProfileByDomain>>>
type Delegates = {
  teamLeader?: Person
  lineManager?: Person
  /** Both requests have finished. */
  isComplete: boolean
}

/** The user's team leader and line manager, who are offered as delegates first. Leaves out the user. */
export function useDelegates(): Delegates {
  const { domain, teamLead, lineManagerDomain } = useStores().userStore.profile ?? {}
  const [delegates, setDelegates] = useState<Delegates>({ isComplete: false })
  useEffect(() => {
    let isOpen = true
    const find = (account?: string | null) =>
      account && account !== domain ? UserServices.getUserProfileByDomain(account) : undefined
    async function look() {
      const lineManager = await find(lineManagerDomain)
      if (isOpen) setDelegates({ lineManager, isComplete: false })
      const teamLeader = isOpen ? await find(teamLead) : undefined
      if (isOpen) setDelegates({ lineManager, teamLeader, isComplete: true })
    }
    void look()
    return () => {
      isOpen = false
    }
  }, [domain, teamLead, lineManagerDomain])
  return delegates
}
