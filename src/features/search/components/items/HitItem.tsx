import type { ComponentType } from 'react'
import { RequestRow, TaskRow } from '@/features/work/components'
import type { Hit } from '../../model/hits'
import type { SearchScreenType } from '../../model/SearchVisit'
import { EventItem } from './EventItem'
import { GlobalSearchColleagueItem } from './GlobalSearchColleagueItem'
import { GlobalSearchContactItem } from './GlobalSearchContactItem'
import { GlobalSearchDepartmentItem } from './GlobalSearchDepartmentItem'
import { GlobalSearchDocumentItem } from './GlobalSearchDocumentItem'
import { GlobalSearchGroupItem } from './GlobalSearchGroupItem'
import { GlobalSearchPortalItem } from './GlobalSearchPortalItem'
import { GlobalSearchPostItem } from './GlobalSearchPostItem'

type ItemProps = { data: any; screenType?: SearchScreenType; hasResultSearch?: boolean }

const GlobalSearchTaskItem = ({ data }: ItemProps) => <TaskRow item={data} />
const GlobalSearchRequestItem = ({ data }: ItemProps) => <RequestRow item={data} />

const ITEMS: Record<string, ComponentType<ItemProps> | undefined> = {
  GROUPS: GlobalSearchPostItem,
  HR: GlobalSearchColleagueItem,
  groups: GlobalSearchGroupItem,
  WIKI: GlobalSearchDocumentItem,
  event: EventItem,
  request_portal: GlobalSearchPortalItem,
  myTask: GlobalSearchTaskItem,
  myForm: GlobalSearchRequestItem,
  department: GlobalSearchDepartmentItem,
  contacts: GlobalSearchContactItem,
}

type Props = { source?: string; data: Hit; screenType: SearchScreenType }

/** One hit as its source draws it: whole among the results, in short elsewhere. */
export function HitItem({ source = '', data, screenType }: Props) {
  const Item = ITEMS[source]
  return Item ? <Item data={data} screenType={screenType} hasResultSearch={screenType === 'search'} /> : null
}
