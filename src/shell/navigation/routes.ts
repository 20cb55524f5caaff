import type { ScreenOptions } from '@/design-system/headers/screenOptions'
import { navigate } from '@/foundation/navigation/navigationService'
import { device } from '@/platform/device'

import type { InnerRoute } from './tabRoutes'

type Params = Record<string, any>

export type RouteDefinition = {
  header: ScreenOptions | ((params: Params) => ScreenOptions)
  /** The path of app links that open the route. */
  path?: string
  /** Query parameters of a link that are numbers. */
  numbers?: string[]
  /** Shows a record that only its caller has, so no address leads here: after a reload the app starts anew. */
  needsCaller?: true
  /** Where a browser finds the screens of the route's own stack, the first screen first. */
  screens?: Record<string, InnerRoute>
}

const bare: ScreenOptions = { headerShown: false }
const plain: ScreenOptions = { shownHeaderRight: false }
const lined: ScreenOptions = { ...plain, hasBorderBottom: true }
const screen: ScreenOptions = { headerMode: 'screen' }
const modal: ScreenOptions = { presentation: 'modal' }
const bareTitle: ScreenOptions = { ...plain, hideTitle: true, gestureEnabled: false }
const screenOnAndroid: ScreenOptions = { headerMode: device.platform === 'ios' ? 'float' : 'screen' }

const titled = (txTitle: string, ...options: ScreenOptions[]): ScreenOptions =>
  Object.assign({ txTitle }, ...options)

const define = <Name extends string>(table: Record<Name, RouteDefinition>): Record<Name, RouteDefinition> =>
  table

/** The one route of a person who is not signed in. */
export const loginRoute = define({
  login: { header: { ...bare, animation: 'fade', cardOverlayEnabled: false } },
})

/** Every route above the tabs, in the order of the stack; the first one is where the app opens. */
export const appRoutes = define({
  bottomTab: { header: { ...bare, animation: 'fade', cardOverlayEnabled: false } },
  selectGroup: { header: titled('orvex.group.selectGroup', plain, { leftIconType: 'close' }) },
  searchColleagueExternalGroup: { header: bare },
  postDetail: { header: bare, path: 'feed-detail' },
  selectContact: { header: titled('orvex.post.addContact', plain) },
  userWall: { header: titled('profile.userWall.posts', lined), needsCaller: true },
  userReactionList: { header: titled('orvex.post.listUserReacted', lined) },
  createFeed: { header: titled('orvex.post.createPost', plain, screen) },
  groupDetail: {
    header: titled('orvex.group.groupDetail', { hideNotifyIcon: true }, screen),
    path: 'group-detail',
  },
  groupHashtag: { header: ({ pluginName }) => ({ ...plain, title: pluginName ?? 'Hashtag' }) },
  groupEvent: {
    header: ({ groupName }) =>
      titled('orvex.group.eventHeaderTitle', plain, { txTitleOption: { groupName } }),
  },
  groupMember: { header: bare },
  feedOptionSetting: { header: titled('orvex.post.schedulePost', lined), needsCaller: true },
  parseLinksSelectScreen: { header: titled('orvex.parseLinkSelect.headerTitle', lined), needsCaller: true },
  groupAbout: { header: titled('orvex.groupAboutScreen.headerTitle', lined), needsCaller: true },
  eventDetail: { header: titled('orvex.events.detail', plain, screen), path: 'event-detail' },
  eventAttendees: { header: bare, needsCaller: true },
  eventInvite: { header: titled('orvex.events.invite', lined) },
  eventLocationList: { header: titled('orvex.events.location', lined), needsCaller: true },
  shareEmail: { header: bare },
  staffCard: { header: bare },
  leaveRequest: { header: titled('work.leaveRequest', lined, screen), path: 'leave-request-form' },
  workFromHome: { header: titled('work.wfhScreen.headerTitle', lined, screen), path: 'wfh-request-form' },
  shippingForm: { header: titled('work.shippingForm', lined, screen), path: 'send-parcel-form' },
  taskDetail: { header: titled('work.taskDetail.headerTitle', lined, screen), path: 'task-detail' },
  itemDetail: { header: titled('work.itemDetail', plain), needsCaller: true },
  requestItemDetail: { header: titled('work.itemDetail', plain), needsCaller: true },
  requestPurchaseItemDetail: { header: titled('work.itemDetail', plain), needsCaller: true },
  purchaseItemDetail: { header: titled('work.itemDetail', plain), needsCaller: true },
  requestDetail: { header: titled('work.requestDetail.headerTitle', plain) },
  parkingForm: { header: { ...bareTitle, ...screen }, path: 'parking-face-access' },
  enrollCameraParking: { header: bareTitle },
  assetDetail: {
    header: titled('workingTool.assetDetail.headerTitle', lined, screenOnAndroid),
    path: 'working-tools/my-asset/detail',
  },
  assetReturnForm: { header: titled('workingTool.assetAction_return', lined), needsCaller: true },
  assetUpdateForm: { header: titled('workingTool.assetAction_update', lined) },
  assetTransferForm: { header: titled('workingTool.assetAction_transfer', lined), needsCaller: true },
  assetLostForm: { header: titled('workingTool.assetAction_lost', lined), needsCaller: true },
  assetEditForm: { header: bare, needsCaller: true },
  assetOrderDetail: {
    header: titled('workingTool.assetOrderDetail.headerTitle', { hasBorderBottom: true }, screenOnAndroid),
  },
  wikiDocumentDetail: { header: titled('wiki.documentDetail', lined, screen), path: 'wiki/document-detail' },
  relatedDocumentList: { header: titled('wiki.document.relatedArticles', lined), needsCaller: true },
  pickForYou: {
    header: titled('wiki.pickForYou', {
      hasBorderBottom: true,
      hideNotifyIcon: true,
      onSearchIcon: () => navigate('globalSearch', { type: 'WIKI' }),
    }),
    needsCaller: true,
  },
  supportContactDetail: { header: titled('profile.contact', plain), path: 'contact-detail' },
  authenticatorOTP: { header: titled('profile.authentication', plain) },
  connectionList: { header: bare },
  introduction: {
    header: titled('profile.introduction.editIntroduction', lined, screen, { gestureEnabled: false }),
    path: 'my-introduction',
  },
  selectSkills: {
    header: ({ type }) => titled('profile.skills.headerTitle', lined, { txTitleOption: { context: type } }),
    needsCaller: true,
  },
  userDetail: { header: { ...plain, ...screen }, path: 'user-detail' },
  privacy: {
    header: bare,
    path: 'privacy',
    screens: {
      home: {},
      birthdaySettings: { address: 'privacy/birthday' },
      workAnniversarySettings: { address: 'privacy/work-anniversary' },
    },
  },
  version: { header: titled('profile.versionScreen.headerTitle', lined) },
  profileStack: {
    header: bare,
    screens: {
      profile: {},
      setting: { address: 'profile-stack/settings' },
      appLanguage: { address: 'profile-stack/language' },
    },
  },
  supportForm: {
    header: titled('supportCenter.supportForm.headerTitle', lined, modal),
    path: 'support-center/support-form',
    numbers: ['cateId', 'subCateId', 'requestTypeId'],
  },
  feedbackForm: {
    header: titled('supportCenter.feedbackForm.headerTitle', lined, modal),
    path: 'support-center/feedback-form',
    numbers: ['cateId', 'subCateId', 'requestTypeId'],
  },
  globalSearch: { header: bare, path: 'search' },
  notification: { header: titled('notification.moduleName', plain) },
  aiChatbot: { header: bare, path: 'ai-agents/chat' },
  artifacts: { header: bare },
  projects: { header: bare },
  projectDetail: { header: bare },
  projectJoin: { header: bare, path: 'ai-agents/project-join' },
  projectInfo: { header: bare },
  projectMembers: { header: bare },
  projectAddMembers: { header: bare },
  projectMemory: { header: bare },
  projectFiles: { header: bare },
  fileViewer: { header: { ...lined, ...modal } },
  artifactViewer: { header: { ...lined, ...modal }, path: 'artifact-viewer' },
  inAppCamera: { header: { ...bare, ...modal } },
  galleryMedia: { header: titled('general.chooseImage', lined, modal), needsCaller: true },
  transactionDetail: {
    header: titled('expense.transactionDetail.headerTitle', plain, screen),
    path: 'expense/transaction/detail',
    numbers: ['id'],
  },
  transactionActivities: { header: { ...plain, ...screen, title: 'Activities' }, needsCaller: true },
  expenseRejectForm: { header: titled('general.confirmation', lined, modal) },
  expenseDelegateForm: { header: titled('general.confirmation', lined, modal) },
  expenseApproveForm: { header: titled('general.confirmation', lined, modal) },
  expenseActivityDetail: { header: titled('expense.transactionDetail.headerTitle', lined, modal) },
  costAllocateRule: {
    header: titled('expense.costAllocateRule.headerTitle', lined, modal),
    needsCaller: true,
  },
})

export type RouteName = keyof typeof appRoutes | keyof typeof loginRoute
