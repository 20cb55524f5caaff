import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { getRandomString, isEmail } from '@/foundation/helpers/native/plainText'
import { buildConstants } from '@/platform/build-constants'
import type { FeedPerson } from '../../model/FeedItem'
import { withName } from '../../services/FeedHelper'
import { FeedServices } from '../../services/FeedServices'

const PAGE_SIZE = 10

/** Somebody outside the company, who gets the mail at the address that was typed. */
function outsider(typed: string): FeedPerson {
  const address = typed.replace(/^mailto:/i, '')
  return {
    avatar: '',
    displayName: address,
    domain: address,
    userId: address + getRandomString(),
    workingEmail: address,
    phone: '',
  }
}

/** Whoever has an address of the company is one of its people. */
function isOutside(text: string) {
  const [company] = (buildConstants.COMPANY_MAIL_DOMAIN ?? '').split('.')
  return isEmail(text) && !(company && text.includes(`@${company}.`))
}

/** Later pages may name somebody again: the place stays, what is known of them is renewed. */
const merge = (people: FeedPerson[], more: FeedPerson[]) => [
  ...new Map([...people, ...more].map((person) => [person?.userId, person])).values(),
]

/** Who can get a post by mail. An answer counts only while its text is still the one that is searched. */
export function usePeopleSearch(query: string) {
  const [people, setPeople] = useState<FeedPerson[]>()
  const search = useRef({ query, page: 0, isLoadingMore: false })

  useEffect(() => {
    const own = { query, page: 0, isLoadingMore: false }
    search.current = own
    if (isOutside(query)) return setPeople([outsider(query)])
    FeedServices.searchShareableUser({ keyword: query, page: 0, size: PAGE_SIZE }).then((found) => {
      if (search.current === own) setPeople(found)
    })
  }, [query])

  const count = people?.length ?? 0
  const loadMore = useCallback(async () => {
    const own = search.current
    // A page that was not full was the last one.
    if (own.isLoadingMore || !count || count % PAGE_SIZE) return
    own.isLoadingMore = true
    const page = own.page + 1
    const more = await FeedServices.searchShareableUser({ keyword: own.query, page, size: PAGE_SIZE })
    if (search.current !== own) return
    Object.assign(own, { page, isLoadingMore: false })
    setPeople((known = []) => merge(known, more))
  }, [count])

  // Whoever has no account has no address. For the pages they count all the same.
  const known = useMemo(() => people?.filter((person) => person?.domain).map(withName), [people])
  return { people: known, loadMore }
}
