import { CoreServices, type EventOverviewItem, FeedFormatHelper, type ServerFeedPage } from '@/features/feed'
import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { HtmlHelper } from '@/foundation/helpers/HtmlHelper'
import { orElse } from '@/foundation/helpers/orElse'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { payloadOf } from '@/foundation/http/payloadOf'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { EventApi } from '../api/EventApi'
import {
  GroupApi,
  type GroupFeedParams,
  type GroupSearch,
  type HashtagParams,
  type MemberParams,
  type RoleChange,
} from '../api/GroupApi'
import type { ServerEvent, ServerGroup } from '../api/serverRecords'
import type { GroupMember, GroupRecord, GroupSection, PostableGroup } from '../model/GroupRecord'
import {
  FAILED_FEEDS,
  FAILED_HASHTAGS,
  FAILED_LIST,
  type GroupFeedPage,
  type HashtagPage,
} from './failedAnswers'
import { GroupHelper } from './GroupHelper'

export type WallPage = GroupFeedPage & {
  /** Whether the reader is connected to the wall's owner. */
  isConnectedOwnWall: boolean
  /** How many posts the server sent, those included that cannot be shown. */
  received?: number
  /** The page could not be had. */
  isFailed?: true
}

const orFailedList = orElse(FAILED_LIST)

const isFeedPage = (page: Partial<ServerFeedPage>): page is ServerFeedPage =>
  Boolean(page.feeds && page.users && page.groups)

/** The events in the order in which they are shown, which is not the server's. */
async function groupEvents(call: Promise<ApiAnswer<ServerEvent[]>>): Promise<EventOverviewItem[]> {
  const events = (await payloadOf(call)) ?? []
  return FeedFormatHelper.formatEventOverviewList(events.filter(Boolean)).reverse()
}

/** The description in every language: its own, else the one that the group was described in first. */
function aboutByLanguage({ multiLanguageData, priorityLanguage }: ServerGroup) {
  const aboutIn = (serverCode: string) => multiLanguageData?.[serverCode]?.about
  return Object.fromEntries(
    LANGUAGE_LIST_WITH_PRIORITY.map((code) => {
      const about = aboutIn(LanguageHelper.encodeLang(code)) || aboutIn(priorityLanguage || 'en')
      return [code, { about: about ? HtmlHelper.convertEmbedToIframe(String(about)) : undefined }]
    }),
  ) as GroupRecord['multilangContent']
}

/** Only the number 1 says that it was done. */
const isDone = async (call: Promise<ApiAnswer<unknown>>) => (await call).data === 1

/**
 * What the app asks about groups. Lists that cannot be had are empty; the detail, the members and everything that
 * changes a group fail as they are.
 */
export const GroupServices = {
  getUpComingEvent: orFailedList((groupId: string) => groupEvents(EventApi.getGroupUpcomingEvent(groupId))),
  getPastEvent: orFailedList((groupId: string) => groupEvents(EventApi.getGroupPastEvent(groupId))),

  searchGroup: orElse(undefined)(async ({ keyword, offset, limit }: GroupSearch) => {
    const { groups, totalGroup } = (await GroupApi.searchGroup({ keyword, offset, limit })).data
    return {
      data: groups!.flatMap((entry) => entry?.group ?? []),
      currentPage: Math.ceil(offset / limit),
      total: totalGroup,
    }
  }),

  getJoinedGroups: orFailedList(async (): Promise<GroupSection[]> => {
    const { groups } = (await GroupApi.getJoinedGroups()).data
    return Array.isArray(groups) ? GroupHelper.formatGroupData({ groups }) : FAILED_LIST
  }),

  getPostableGroupList: orFailedList(async (): Promise<GroupSection<PostableGroup>[]> => {
    const search = { keyword: '', limit: 100, offset: 0, enablePost: true, enableUserWall: false }
    const { groups } = (await GroupApi.searchGroup(search)).data
    return Array.isArray(groups) ? GroupHelper.formatGroupDataCanPost({ groups }) : FAILED_LIST
  }),

  getFeedsInGroup: orElse(FAILED_FEEDS)(async (params: GroupFeedParams, language: string) => {
    const { data: page } = await GroupApi.getFeedsInGroup(params)
    return isFeedPage(page) ? CoreServices.formatFeedList(page, language) : FAILED_FEEDS
  }),

  /** A wall is a group whose posts belong to the person who created it. */
  getFeedsInUserWall: orElse<WallPage>({ ...FAILED_FEEDS, isConnectedOwnWall: false, isFailed: true })(
    async (params: GroupFeedParams, language: string): Promise<WallPage> => {
      const { data: page } = await GroupApi.getFeedsInGroup(params)
      if (!isFeedPage(page)) {
        return { listFeed: [], canPost: page.canPost as boolean, isConnectedOwnWall: false }
      }
      const { createdUserId } = page.groups[params.groupId ?? ''] ?? {}
      const owner = page.users[createdUserId ?? ''] as { isConnected?: boolean } | undefined
      return {
        ...CoreServices.formatFeedList(page, language),
        isConnectedOwnWall: owner?.isConnected === true,
        received: Object.keys(page.feeds).length,
      }
    },
  ),

  async getGroupDetail(groupId: string): Promise<GroupRecord> {
    const { group, listAdmin, createdProfile, currentUserRole } = (await GroupApi.getGroupDetail(groupId))
      .data
    if (!Array.isArray(listAdmin) || !createdProfile || !group) throw new Error('Group detail not found')
    return {
      ...group,
      id: group.groupId,
      listAdminId: listAdmin,
      createdUserProfile: createdProfile,
      userEnablePost: currentUserRole?.enablePost ?? false,
      roleId: currentUserRole?.roleId || 'ANONYMOUS',
      multilangContent: aboutByLanguage(group),
    }
  },

  getHastagList: orElse(FAILED_HASHTAGS)(async (params: HashtagParams): Promise<HashtagPage> => {
    const { hashtagItems, total } = (await GroupApi.getHashtagList(params)).data
    if (!hashtagItems) return FAILED_HASHTAGS
    const entries = Object.values(hashtagItems).map((item) => ({
      numberOfPosts: item?.feedIds?.length ?? 0,
      numberOfReactions: item?.totalReaction ?? 0,
      hashtag: item?.hashtag ?? '',
    }))
    return { data: entries.filter(({ hashtag }) => hashtag), total: total ?? 0 }
  }),

  async getGroupMembers(params: MemberParams): Promise<{ members: GroupMember[]; total: number }> {
    const { members, total = 0 } = (await GroupApi.getGroupMembers(params)).data
    return members ? { members, total } : { members: [], total: 0 }
  },

  async removeMember(member: { groupId: string; domain: string }) {
    await GroupApi.removeMember(member)
    return true
  },
  async changeRoleMember(change: RoleChange) {
    await GroupApi.changeRoleMember(change)
    return true
  },

  joinGroup: (group: { groupId: string }) => isDone(GroupApi.joinGroup(group)),
  leaveGroup: (group: { groupId: string }) => isDone(GroupApi.leaveGroup(group)),
  inviteUser: (invitation: { groupId: string; userId: string }) => isDone(GroupApi.inviteUser(invitation)),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    GroupServices: typeof GroupServices
  }
}
registerServices({ GroupServices })
