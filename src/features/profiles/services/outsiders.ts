import { isCompanyMail } from '@/foundation/helpers/companyMail'
import { isEmail } from '@/foundation/helpers/plainText'
import type { SearchSource } from '@/foundation/query/useTextSearch'

type Named = { userId: string; domain: string; displayName: string }

/** People from outside are known by nothing but their address. */
export const isOutsider = ({ domain }: { domain: string }) => isEmail(domain) && !isCompanyMail(domain)

/** A search that takes a whole address outside the company for the person behind it, and asks nobody. */
export const withOutsiders = <Person extends Named>(source: SearchSource<Person>): SearchSource<Person> => ({
  ...source,
  async find(text, page) {
    const domain = text.trim().replace(/^mailto:/i, '')
    if (!isOutsider({ domain })) return source.find(text, page)
    return page
      ? []
      : [{ userId: domain, domain, displayName: domain, workingEmail: domain } as unknown as Person]
  },
})
