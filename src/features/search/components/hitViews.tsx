import type { ComponentType, ReactElement } from 'react'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Spacing } from '@/design-system/theme/tokens'
import { RequestRow, TaskRow } from '@/features/work/components'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { SearchScreenType } from '../model/SearchVisit'
import type { SourceId } from '../services/searchSources'
import { EventItem } from './items/EventItem'
import { GlobalSearchColleagueItem } from './items/GlobalSearchColleagueItem'
import { GlobalSearchContactItem } from './items/GlobalSearchContactItem'
import { GlobalSearchDepartmentItem } from './items/GlobalSearchDepartmentItem'
import { GlobalSearchDocumentItem } from './items/GlobalSearchDocumentItem'
import { GlobalSearchGroupItem } from './items/GlobalSearchGroupItem'
import { GlobalSearchPortalItem } from './items/GlobalSearchPortalItem'
import { GlobalSearchPostItem } from './items/GlobalSearchPostItem'

type ItemProps = { data: any; screenType?: SearchScreenType; hasResultSearch?: boolean }

type HitView = {
  Item: ComponentType<ItemProps>
  /** Placeholder for a result while the results load. */
  outline: ReactElement
  /** The separator between two results: a grey band, or a line with the full width or inside the margins. */
  between: 'band' | 'line' | 'inset'
  /** The estimated height of one result. */
  height: number
}

const GlobalSearchTaskItem = ({ data }: ItemProps) => <TaskRow item={data} />
const GlobalSearchRequestItem = ({ data }: ItemProps) => <RequestRow item={data} />

const around = { padding: Spacing.L }
const withFace = {
  outline: <Skeleton.Overview isRoundedImage style={around} />,
  between: 'inset',
  height: 88,
} as const
const withPicture = { ...withFace, outline: <Skeleton.Overview style={around} /> }
const workCard = { outline: <Skeleton.Task />, between: 'band', height: 420 } as const

/** The components for the hits of each source. */
const hitViews: Record<SourceId, HitView> = {
  GROUPS: { Item: GlobalSearchPostItem, outline: <Skeleton.Feed />, between: 'band', height: 520 },
  HR: { Item: GlobalSearchColleagueItem, ...withFace },
  groups: { Item: GlobalSearchGroupItem, ...withFace },
  WIKI: { Item: GlobalSearchDocumentItem, ...withPicture },
  event: {
    Item: EventItem,
    outline: <Skeleton.Overview imageSize={deviceWidth / 4} style={around} />,
    between: 'line',
    height: 137,
  },
  request_portal: { Item: GlobalSearchPortalItem, ...withPicture },
  myTask: { Item: GlobalSearchTaskItem, ...workCard },
  myForm: { Item: GlobalSearchRequestItem, ...workCard },
  department: { Item: GlobalSearchDepartmentItem, ...withFace },
  contacts: { Item: GlobalSearchContactItem, ...withFace },
}

/** Returns undefined for a source that the app does not know. */
export const viewOf = (source = '') => (hitViews as Partial<Record<string, HitView>>)[source]
