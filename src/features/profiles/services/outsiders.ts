import { isCompanyMail } from '@/foundation/helpers/companyMail'
import type { SearchSource } from '@/foundation/query/useTextSearch'

type Named = { userId: string; domain: string; displayName: string }

/** `isEmail` rejects addresses such as "wei.li@163.com" and "anna@my-company.com". */
const ADDRESS = /^[\w.+-]+@(?:[\w-]+\.)+[a-z]{2,}$/i

/** People outside the company have an e-mail address in place of an account name. */
export const isOutsider = ({ domain }: { domain: string }) => ADDRESS.test(domain) && !isCompanyMail(domain)

/** Extends a search: an e-mail address outside the company is returned as a person, without a request. */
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
