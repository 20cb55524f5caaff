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
  connectionList: () => import('@/features/profiles/screens/connections/ConnectionListScreen'),
  userDetail: () => import('@/features/profiles/screens/user-detail/UserDetailScreen'),
  userWall: () => import('@/features/profiles/screens/wall/UserWallScreen'),
  profileStack: () => import('@/features/profiles/screens/home/ProfileStack'),
  privacy: () => import('@/features/profiles/screens/privacy/PrivacySettingStack'),
  introduction: () => import('@/features/profiles/screens/introduction/IntroductionScreen'),
  selectSkills: () => import('@/features/profiles/screens/skills/SelectSkillsScreen'),
  authenticatorOTP: () => import('@/features/profiles/screens/otp/AuthenticationOTP'),
}

provideScreens(screens)
