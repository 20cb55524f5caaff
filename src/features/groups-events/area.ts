import { bare, defineRoutes, lined, moving, plain } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { LocationKind } from './components/events/detail/EventLocationIcon'
import type { AttendeeTab, EventAttendee, EventPlace } from './model/EventDetail'
import type { GroupRoleId } from './model/GroupRecord'
import type { EventActionsSheetProps } from './sheets/EventActionsSheet'
import type { FileViewerSheetProps } from './sheets/FileViewerSheet'
import type { GroupMemberActionSheetProps } from './sheets/GroupMemberActionSheet'
import type { GroupMoreActionsSheetProps } from './sheets/GroupMoreActionsSheet'

export const groupsEventsArea = defineArea({
  screens: {
    groupScreen: () => import('./screens/groups/JoinedGroupsScreen'),
    groupDetail: () => import('./screens/groups/GroupDetailScreen'),
    groupHashtag: () => import('./screens/groups/GroupHashtagScreen'),
    groupEvent: () => import('./screens/groups/GroupEventsScreen'),
    groupMember: () => import('./screens/groups/GroupMemberScreen'),
    groupAbout: () => import('./screens/groups/GroupAboutScreen'),
    searchColleagueExternalGroup: () => import('./screens/groups/SearchColleagueExternalGroup'),
    personalEventScreen: () => import('./screens/events/PersonalEventScreen'),
    eventDetail: () => import('./screens/events/EventDetailScreen'),
    eventAttendees: () => import('./screens/events/EventAttendees'),
    eventInvite: () => import('./screens/events/EventInvite'),
    eventLocationList: () => import('./screens/events/EventLocationList'),
  },
  sheets: {
    groupMemberAction: () =>
      import('./sheets/GroupMemberActionSheet').then((module) => module.GroupMemberActionSheet),
    groupMoreActions: () =>
      import('./sheets/GroupMoreActionsSheet').then((module) => module.GroupMoreActionsSheet),
    eventActionsSheet: () => import('./sheets/EventActionsSheet').then((module) => module.EventActionsSheet),
    fileViewer: () => import('./sheets/FileViewerSheet').then((module) => module.FileViewerSheet),
  },
})

export const groupsEventsRoutes = defineRoutes({
  groupScreen: { within: 'orvexTabBar', address: 'orvex/groups' },
  personalEventScreen: { within: 'orvexTabBar', address: 'orvex/events' },
  groupDetail: {
    header: { ...moving, txTitle: 'orvex.group.groupDetail', hideNotifyIcon: true },
    path: 'group-detail',
  },
  groupHashtag: { header: ({ pluginName }) => ({ ...plain, title: pluginName ?? 'Hashtag' }) },
  groupEvent: {
    header: ({ groupName }) => ({
      ...plain,
      txTitle: 'orvex.group.eventHeaderTitle',
      txTitleOption: { groupName },
    }),
  },
  groupMember: { header: bare },
  groupAbout: { header: { ...lined, txTitle: 'orvex.groupAboutScreen.headerTitle' } },
  searchColleagueExternalGroup: { header: bare },
  eventDetail: { header: { ...plain, ...moving, txTitle: 'orvex.events.detail' }, path: 'event-detail' },
  eventAttendees: { header: bare, needsCaller: true },
  eventInvite: { header: { ...lined, txTitle: 'orvex.events.invite' } },
  eventLocationList: { header: { ...lined, txTitle: 'orvex.events.location' }, needsCaller: true },
})

/** `pluginName` is the translated label of the button that opened the screen. */
type GroupPage = { groupId: string; groupName?: string; pluginName?: string }

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    groupScreen: undefined
    /** A timestamp in milliseconds. Each new value resets the calendar to today. */
    personalEventScreen: { resetDateToToday?: number } | undefined
    groupDetail: { id: string }
    groupHashtag: GroupPage
    groupEvent: GroupPage
    groupMember: GroupPage & { roleId?: GroupRoleId }
    groupAbout: { id: string }
    searchColleagueExternalGroup: { excludeGroupId: string }
    /** Without `groupId` the event belongs to the user's personal calendar. */
    eventDetail: { id: string; groupId?: string }
    eventAttendees: { attendees: EventAttendee[]; selectedPage?: AttendeeTab }
    eventInvite: { eventId: string; eventType?: string }
    eventLocationList: { locations: EventPlace[]; type: LocationKind }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    groupMemberAction: GroupMemberActionSheetProps
    groupMoreActions: GroupMoreActionsSheetProps
    eventActionsSheet: EventActionsSheetProps
    fileViewer: FileViewerSheetProps
  }
}
