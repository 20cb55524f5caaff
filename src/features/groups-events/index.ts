// What other features may use of groups and events. Screens and what they draw have files of their own.
export type { EventAction, EventInvite } from './api/EventApi'
export type { ServerEvent, ServerGroup } from './api/serverRecords'
export type {
  EventAttachment,
  EventAttendee,
  EventDetail,
  EventHost,
  EventResponseStatus,
  MeetingRoom,
} from './model/EventDetail'
export type { GroupOverview, GroupRecord, GroupSection, PostableGroup } from './model/GroupRecord'
export { eventQueryKeys } from './queries/eventQueryKeys'
export { groupQueryKeys } from './queries/groupQueryKeys'
export { usePostableGroupList } from './queries/usePostableGroupList'
export { useQueryJoinedGroups } from './queries/useQueryJoinedGroups'
export { useQueryPersonalEventByDate } from './queries/useQueryPersonalEventByDate'
export { useQueryUserWallFeeds } from './queries/useQueryUserWallFeeds'
export { askGroups, type WallPage } from './services/askGroups'
export { EventServices } from './services/EventServices'
export { GroupServices } from './services/GroupServices'
