import type { Area } from '@/foundation/registries/areas'
import type { GroupRoleId } from './model/GroupRecord'
import type { GroupMemberActionSheetProps } from './sheets/GroupMemberActionSheet'
import type { GroupMoreActionsSheetProps } from './sheets/GroupMoreActionsSheet'

export const groupsEventsArea: Area = {
  screens: {
    groupScreen: () => import('./screens/groups/JoinedGroupsScreen'),
    groupDetail: () => import('./screens/groups/GroupDetailScreen'),
    groupHashtag: () => import('./screens/groups/GroupHashtagScreen'),
    groupEvent: () => import('./screens/groups/GroupEventsScreen'),
    groupMember: () => import('./screens/groups/GroupMemberScreen'),
    groupAbout: () => import('./screens/groups/GroupAboutScreen'),
    searchColleagueExternalGroup: () => import('./screens/groups/SearchColleagueExternalGroup'),
    personalEventScreen: () => import('./screens/events/PersonalEventScreen'),
  },
  sheets: {
    groupMemberAction: () =>
      import('./sheets/GroupMemberActionSheet').then((module) => module.GroupMemberActionSheet),
    groupMoreActions: () =>
      import('./sheets/GroupMoreActionsSheet').then((module) => module.GroupMoreActionsSheet),
  },
}

/** `pluginName` is the translated label that led to the page. */
type GroupPage = { groupId: string; groupName?: string; pluginName?: string }

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    groupScreen: undefined
    /** Each new value, a moment in milliseconds, brings the calendar back to today. */
    personalEventScreen: { resetDateToToday?: number } | undefined
    groupDetail: { id: string }
    groupHashtag: GroupPage
    groupEvent: GroupPage
    groupMember: GroupPage & { roleId?: GroupRoleId }
    groupAbout: { about?: string }
    searchColleagueExternalGroup: { excludeGroupId: string }
    eventDetail: any
    eventAttendees: any
    eventInvite: any
    eventLocationList: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    groupMemberAction: GroupMemberActionSheetProps
    groupMoreActions: GroupMoreActionsSheetProps
    eventActionsSheet: any
  }
}
