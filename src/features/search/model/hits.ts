import type { Colleague, SupportService } from '@/features/contacts-support'
import type { FeedItem } from '@/features/feed'
import type { Document } from '@/features/wiki'
import type { FilterOption } from '@/foundation/constants/AppConstants'
import type { FilterLayer } from './filterRules'

// The records of found items. Recent searches store them on the device, so old ones may lack any field.

export type ColleagueHit = Partial<Colleague> & {
  source?: 'HR'
  username?: string
  coverPhoto?: string | null
  phone?: string | null
  quibo?: string | null
}
export type DocumentHit = Partial<Document> & { source?: 'WIKI' }
export type ServiceHit = Partial<SupportService> & { source?: 'contacts' }
export type DepartmentHit = {
  source?: 'department'
  departmentCode?: string
  contactId?: string
  displayName?: string
  username?: string
  title?: string
  description?: string
  buName?: string
  parentDepartmentName?: string
}
export type PortalHit = {
  source?: 'request_portal'
  requestPortalId?: number | string
  title?: string
  description?: string
  icon?: string | null
  groupName?: string
  link?: string
}
export type EventHit = {
  source?: 'event'
  id?: string
  groupId?: string
  subject?: string
  cover?: string | null
  startEvent?: string
  endEvent?: string
  /** Places and URLs of online meetings, separated by ";". */
  location?: string
}
export type PostHit = FeedItem & { source?: 'GROUPS'; connected?: true }

export type Hit = { source?: string } & Record<string, any>

export type FilterLists = Record<FilterLayer, FilterOption[]>

export type SearchPage = {
  result: {
    data: Hit[]
    total: number
    currentPage: number
    /** The number of hits in the response, including malformed ones. */
    received?: number
  }
  filter: FilterLists
}
