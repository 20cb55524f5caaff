import { CoreServices, type EventOverviewItem, FeedFormatHelper, type ServerFeedPage } from '@/features/feed'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { payloadOf } from '@/foundation/http/payloadOf'
import { withoutRepeats } from '@/foundation/query/pagedList'
import { EventApi } from '../api/EventApi'
import { GroupApi, type GroupFeedParams, type HashtagParams } from '../api/GroupApi'
import type { ServerEvent, ServerGroupEntry } from '../api/serverRecords'
import type { GroupSection, HashtagEntry, PostableGroup } from '../model/GroupRecord'
import { GroupHelper } from './GroupHelper'

export type WallPage = {
  listFeed: ReturnType<typeof CoreServices.formatFeedList>['listFeed']
  canPost: boolean
  /** Whether the user is connected to the owner of the wall. */
  isConnectedOwnWall: boolean
  /** The number of posts in the response, including malformed ones that are not in `listFeed`. */
  received?: number
}
export type HashtagPage = { data: HashtagEntry[]; total: number }

export const NO_POSTS = { listFeed: [], canPost: false }

const isFeedPage = (page: Partial<ServerFeedPage>): page is ServerFeedPage =>
  Boolean(page.feeds && page.users && page.groups)

/** Throws if the response has no list. The server can send null, or only the total, in place of an empty one. */
export function listIn<Entry>(answer: Entry[] | null | undefined, total?: number): Entry[] {
  if (answer === null || (!answer && total === 0)) return []
  if (!Array.isArray(answer)) throw new Error('The answer holds no list')
  return answer
}

/** The events in display order, which is the reverse of the server's order. */
async function groupEvents(call: Promise<ApiAnswer<ServerEvent[]>>): Promise<EventOverviewItem[]> {
  const events = (await payloadOf(call)) ?? []
  return FeedFormatHelper.formatEventOverviewList(events.filter(Boolean)).reverse()
}

/** For query functions: a failed request throws, so that it cannot be mistaken for an empty list. */
export const askGroups = {
  getUpComingEvent: (groupId: string) => groupEvents(EventApi.getGroupUpcomingEvent(groupId)),
  getPastEvent: (groupId: string) => groupEvents(EventApi.getGroupPastEvent(groupId)),

  getJoinedGroups: async (): Promise<GroupSection[]> =>
    GroupHelper.formatGroupData({ groups: listIn((await GroupApi.getJoinedGroups()).data.groups) }),

  async getPostableGroupList(): Promise<GroupSection<PostableGroup>[]> {
    const search = { keyword: '', limit: 100, enablePost: true, enableUserWall: false }
    const received: ServerGroupEntry[] = []
    let isEnd = false
    while (!isEnd) {
      const { data } = await GroupApi.searchGroup({ ...search, offset: received.length })
      const page = listIn(data.groups, data.totalGroup)
      received.push(...page)
      isEnd = page.length < search.limit || received.length >= (data.totalGroup ?? 0)
    }
    const [groups] = withoutRepeats([received], (entry) => entry?.group?.groupId)
    return GroupHelper.formatGroupDataCanPost({ groups })
  },

  async getFeedsInGroup(params: GroupFeedParams, language: string) {
    const { data: page } = await GroupApi.getFeedsInGroup(params)
    if (isFeedPage(page)) return CoreServices.formatFeedList(page, language)
    if (page.feedIds?.length === 0) return NO_POSTS
    throw new Error('The answer holds no posts')
  },

  /** A user's wall is a group. Its owner is the user who created the group. */
  async getFeedsInUserWall(params: GroupFeedParams, language: string): Promise<WallPage> {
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

  async getHastagList(params: HashtagParams): Promise<HashtagPage> {
    const { hashtagItems, total } = (await GroupApi.getHashtagList(params)).data
    const entries = Object.values(hashtagItems ?? {}).map((item) => ({
      numberOfPosts: item?.feedIds?.length ?? 0,
      numberOfReactions: item?.totalReaction ?? 0,
      hashtag: item?.hashtag ?? '',
    }))
    return { data: entries.filter(({ hashtag }) => hashtag), total: total ?? 0 }
  },
}
