import { useEffect, useState } from 'react'
import { UserServices } from '@/features/profiles'
import { useStores } from '@/foundation/state/useStores'

type Person = NonNullable<Awaited<ReturnType<typeof UserServices.getUserProfileByDomain>>>
type Delegates = {
  teamLeader?: Person
  lineManager?: Person
  /** Both have been looked for. */
  isComplete: boolean
}

/** Who is asked first to take something over. Whoever leads themselves has nobody there. */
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
