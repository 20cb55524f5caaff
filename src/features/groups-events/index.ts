// What other features may import, except components: those are exported from `components`.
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
