import type { Area } from '@/foundation/registries/areas'
import type {
  DestinationGroup,
  DestinationKind,
  PostDestination,
  PostSchedule,
} from './composer/model/CreateFeedState'
import type { FeedSupportContact } from './model/FeedItem'

export const feedArea: Area = {
  screens: {
    createFeed: () => import('./composer/screens/CreateFeedScreen'),
    feedOptionSetting: () => import('./composer/screens/FeedOptionSettingScreen'),
    parseLinksSelectScreen: () => import('./composer/screens/ParseLinksSelectScreen'),
    selectContact: () => import('./composer/screens/SelectContact'),
    selectGroup: () => import('./composer/screens/GroupSelect'),
    feedScreen: () => import('./screens/NewsFeedScreen'),
    userReactionList: () => import('./screens/UserReactionList'),
  },
  sheets: {
    feedAction: () => import('./sheets/FeedActionSheet').then((module) => module.FeedActionSheet),
    selectFeedDestination: () =>
      import('./composer/sheets/SelectFeedDestinationSheet').then(
        (module) => module.SelectFeedDestinationSheet,
      ),
    feedInsights: () => import('./sheets/FeedInsightsSheet').then((module) => module.FeedInsightsSheet),
  },
}

type ScheduleChoice = Omit<PostSchedule, 'notifyViaMembers'> & { hasNotifyMembers: boolean }

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    feedScreen: undefined
    postDetail: any
    selectContact: { selectedGroupId: string; enableSelectDestination?: boolean }
    /** Without a group the post goes to the author's own wall. Another destination can be chosen only on request. */
    createFeed: { group?: DestinationGroup; enableSelectDestination?: boolean } | undefined
    feedOptionSetting: Partial<ScheduleChoice> & { groupMail?: string }
    parseLinksSelectScreen: { links?: string[]; currentLink?: string }
    shareEmail: any
    userReactionList: { feedId: string }
    selectGroup: { selectedGroupId?: string; enableSelectDestination?: boolean }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    sharePost: any
    commentAction: any
    feedAction: any
    feedInsights: any
    selectFeedDestination: {
      currentDestination: PostDestination
      onSelectFeedDestinationType: (kind: DestinationKind) => void
    }
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    feedDeleted: { groupId?: string }
    /** A post is on its way; without a group it goes to the person's own wall. */
    creatingFeed: { groupId?: string }
    selectGroup: DestinationGroup
    selectExpireFeed: ScheduleChoice
    selectSupportContact: FeedSupportContact
    selectParseLink: { url: string }
    createFeedDone: { groupId?: string; isSuccess: boolean; feed?: any }
  }
}
