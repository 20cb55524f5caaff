import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { bare, defineRoutes, lined, moving, plain } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type {
  DestinationGroup,
  DestinationKind,
  PostDestination,
  PostSchedule,
} from './composer/model/CreateFeedState'
import type { FeedSupportContact } from './model/FeedItem'
import type { CommentDraft } from './post-detail/model/commentText'
import type { CommentActionSheetProps } from './post-detail/sheets/CommentActionSheet'
import type { ShareSheetProps } from './post-detail/sheets/ShareSheet'
import type { FeedActionSheetProps } from './sheets/FeedActionSheet'

export const feedArea = defineArea({
  screens: {
    createFeed: () => import('./composer/screens/CreateFeedScreen'),
    feedOptionSetting: () => import('./composer/screens/FeedOptionSettingScreen'),
    parseLinksSelectScreen: () => import('./composer/screens/ParseLinksSelectScreen'),
    selectContact: () => import('./composer/screens/SelectContact'),
    selectGroup: () => import('./composer/screens/GroupSelect'),
    feedScreen: () => import('./screens/NewsFeedScreen'),
    postDetail: () => import('./post-detail/screens/FeedDetailScreen'),
    shareEmail: () => import('./post-detail/screens/ShareEmailScreen'),
    userReactionList: () => import('./screens/UserReactionList'),
  },
  sheets: {
    commentAction: () =>
      import('./post-detail/sheets/CommentActionSheet').then((module) => module.CommentActionSheet),
    sharePost: () => import('./post-detail/sheets/ShareSheet').then((module) => module.ShareSheet),
    feedAction: () => import('./sheets/FeedActionSheet').then((module) => module.FeedActionSheet),
    selectFeedDestination: () =>
      import('./composer/sheets/SelectFeedDestinationSheet').then(
        (module) => module.SelectFeedDestinationSheet,
      ),
    feedInsights: () => import('./sheets/FeedInsightsSheet').then((module) => module.FeedInsightsSheet),
  },
})

export const feedRoutes = defineRoutes({
  feedScreen: { within: 'orvexTabBar', address: 'orvex' },
  postDetail: { header: bare, path: 'feed-detail' },
  createFeed: { header: { ...plain, ...moving, txTitle: 'orvex.post.createPost' } },
  selectGroup: { header: { ...plain, txTitle: 'orvex.group.selectGroup', leftIconType: 'close' } },
  selectContact: { header: { ...plain, txTitle: 'orvex.post.addContact' } },
  feedOptionSetting: { header: { ...lined, txTitle: 'orvex.post.schedulePost' }, needsCaller: true },
  parseLinksSelectScreen: {
    header: { ...lined, txTitle: 'orvex.parseLinkSelect.headerTitle' },
    needsCaller: true,
  },
  userReactionList: { header: { ...lined, txTitle: 'orvex.post.listUserReacted' } },
  shareEmail: { header: bare },
})

type ScheduleChoice = Omit<PostSchedule, 'notifyViaMembers'> & { hasNotifyMembers: boolean }

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    feedScreen: undefined
    postDetail: {
      id: string
      /** The original language of the post, and the language it is shown in. */
      defaultLang?: AppLanguageCode
      currentLang?: AppLanguageCode
      /** The user wants to write a comment. */
      seeComment?: boolean
    }
    selectContact: { selectedGroupId: string; enableSelectDestination?: boolean }
    /**
     * Without a group the post goes to the user's own wall. `enableSelectDestination` allows choosing another
     * destination.
     */
    createFeed: { group?: DestinationGroup; enableSelectDestination?: boolean } | undefined
    feedOptionSetting: Partial<ScheduleChoice> & { groupMail?: string }
    parseLinksSelectScreen: { links?: string[]; currentLink?: string }
    shareEmail: { feedId: string; groupId?: string }
    /** The reactions to the comment, if one is given, otherwise to the post. */
    userReactionList: { feedId: string; commentId?: string }
    selectGroup: { selectedGroupId?: string; enableSelectDestination?: boolean }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    /** `linkToShare` is not used: the sheet requests the link itself. */
    sharePost: ShareSheetProps & { linkToShare?: string }
    commentAction: CommentActionSheetProps
    feedAction: FeedActionSheetProps
    feedInsights: undefined
    selectFeedDestination: {
      currentDestination: PostDestination
      onSelectFeedDestinationType: (kind: DestinationKind) => void
    }
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    feedDeleted: { groupId?: string }
    /** The user wants to edit or delete a comment. Only the post in front reacts. */
    editComment: CommentDraft
    deleteComment: { commentId: string; parentCommentId?: string }
    /** A post is being created. Without a group it goes to the user's own wall. */
    creatingFeed: { groupId?: string }
    selectGroup: DestinationGroup
    selectExpireFeed: ScheduleChoice
    selectSupportContact: FeedSupportContact
    selectParseLink: { url: string }
    createFeedDone: { groupId?: string; isSuccess: boolean; feed?: any }
  }
}
