import type { RouteName } from '@/shell/navigation/routes'
import { provideScreens, type ScreenLoader } from '@/shell/navigation/screenTable'

/** The screens inside the tabs. They have no entry in the route table. */
export type TabScreenName =
  | 'homeMainScreen'
  | 'orvexTabBar'
  | 'feedScreen'
  | 'groupScreen'
  | 'personalEventScreen'
  | 'workTabBar'
  | 'requestPortal'
  | 'myTask'
  | 'myRequest'
  | 'wikiHome'
  | 'categoryDetail'
  | 'SupportCenterTopTab'
  | 'contactTabbar'
  | 'myAsset'
  | 'expenseHome'

type LazyName = Exclude<RouteName, 'login' | 'bottomTab'> | TabScreenName

/**
 * Where each screen's code lies: one line for each, such as
 *   postDetail: () => import('@/features/feed/screens/FeedDetailScreen'),
 * The module exports the screen as its default. A name without a line shows the shared placeholder.
 */
const screens: Partial<Record<LazyName, ScreenLoader>> = {
  fileViewer: () => import('@/overlays/files/FileViewerScreen'),
  galleryMedia: () => import('@/overlays/gallery/GalleryMediaScreen'),
  inAppCamera: () => import('@/overlays/camera/InAppCameraScreen'),
  feedScreen: () => import('@/features/feed/screens/NewsFeedScreen'),
  orvexTabBar: () => import('@/shell/stacks/OrvexTabStack'),
  workTabBar: () => import('@/shell/stacks/WorkTabBar'),
  userReactionList: () => import('@/features/feed/screens/UserReactionList'),
  version: () => import('@/shell/updates/VersionScreen'),
}

provideScreens(screens)
