import { useEffect, useState } from 'react'
import { type UserOverviewRecord, type UserRecord, UserServices } from '@/features/profiles'

const nothing = { userWallId: undefined, roleId: undefined }

export function formatMemberProfile(profile: UserRecord): UserOverviewRecord {
  const { userId, domain, displayName, title, avatar, department, phone, workingEmail, quibo } = profile
  return {
    ...nothing,
    userId,
    domain,
    displayName,
    title,
    avatar,
    department,
    phone,
    workingEmail,
    quibo,
  }
}

/** Stands in for a profile that could not be loaded. */
export const placeholderUser = (domain: string): UserOverviewRecord => ({
  ...nothing,
  userId: domain,
  domain,
  displayName: domain,
})

const findPerson = async (domain: string) => {
  const profile = await UserServices.getUserProfileByDomain(domain)
  return [domain, profile ? formatMemberProfile(profile) : placeholderUser(domain)] as const
}

/** Loads the profiles of the given account names: each only once, all new ones in parallel. */
export function useMemberProfiles(domains: string[]) {
  const [profiles, setProfiles] = useState<ReadonlyMap<string, UserOverviewRecord>>(new Map())
  const missing = domains.filter((domain) => !profiles.has(domain)).join('\n')
  useEffect(() => {
    if (!missing) return
    let isCurrent = true
    Promise.all(missing.split('\n').map(findPerson)).then((found) => {
      if (isCurrent) setProfiles((known) => new Map([...known, ...found]))
    })
    return () => {
      isCurrent = false
    }
  }, [missing])
  return profiles
}
