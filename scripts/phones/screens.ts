import type { RouteName, RouteParams } from '@/foundation/navigation/routeParams'
import type { TabRouteName } from '@/shell/tabs/tabBarConfig'

/** Found by records.mjs. */
export type Records = Record<'project' | 'conversation' | 'artifact', { id: string }> & {
  event: { id: string; groupId: string }
  asset: { RESOURCENAME: string; COMPONENTID: number }
}

const POST = 'f10712'
const item = { name: 'Laptop', asset: [{ Key: 'Model', Value: 'Aster 14', DisplayName: 'Model' }] }
const inOneLanguage = { title: 'Access plan', highLightPlainText: '', breadcrumbs: [] }
const document = {
  id: 'access-plan',
  documentLanguages: {
    en: inOneLanguage,
    vi: inOneLanguage,
    zh_cn: inOneLanguage,
    th: inOneLanguage,
    zh_tw: inOneLanguage,
    id: inOneLanguage,
  },
}

/** Params of each screen, which opens once per array entry. A new screen without an entry is a type error. */
export const screens = ({
  project,
  conversation,
  artifact,
  event,
  asset,
}: Records): { [Name in Exclude<RouteName, 'login'>]: RouteParams[Name][] } => ({
  bottomTab: [{ screen: 'home' }],
  homeMainScreen: [undefined],
  notification: [undefined],
  version: [undefined],

  orvexTabBar: [undefined],
  feedScreen: [undefined],
  postDetail: [{ id: POST }],
  createFeed: [undefined],
  selectGroup: [{}],
  selectContact: [{ selectedGroupId: 'g205' }],
  feedOptionSetting: [{}],
  parseLinksSelectScreen: [{ links: ['https://example.com'] }],
  userReactionList: [{ feedId: POST }],
  shareEmail: [{ feedId: POST }],

  groupScreen: [undefined],
  personalEventScreen: [undefined],
  groupDetail: [{ id: 'g205' }],
  groupHashtag: [{ groupId: 'g205' }],
  groupEvent: [{ groupId: 'g205' }],
  groupMember: [{ groupId: 'g205' }],
  groupAbout: [{ id: 'g205' }],
  searchColleagueExternalGroup: [{ excludeGroupId: 'g205' }],
  eventDetail: [{ id: event.id, groupId: event.groupId }],
  eventAttendees: [{ attendees: [{ userId: 'u1009', displayName: 'Oliver Grant', domain: 'oliver.grant' }] }],
  eventInvite: [{ eventId: event.id }],
  eventLocationList: [{ locations: [{ displayName: 'Room 4' }], type: 'address' }],

  userDetail: [{ domain: 'mai.tran' }, { domain: 'linh.nguyen' }],
  userWall: [{ domain: 'oliver.grant' }],
  connectionList: [{ userId: 'u1005' }],
  introduction: [undefined],
  selectSkills: [{ type: 'PERSONAL', lang: 'en' }],
  authenticatorOTP: [{ module: 'payroll' }],
  profileStack: [{ screen: 'profile' }, { screen: 'payroll' }, { screen: 'hrProfile' }],
  setting: [undefined],
  appLanguage: [undefined],
  privacy: [undefined],
  birthdaySettings: [undefined],
  workAnniversarySettings: [undefined],

  workTabBar: [undefined],
  requestPortal: [undefined],
  myTask: [undefined],
  myRequest: [undefined],
  taskDetail: [{ id: 48040 }],
  requestDetail: [{ id: 48040 }],
  itemDetail: [{ workflowId: '1', data: [item] }],
  requestItemDetail: [{ workflowId: '1', data: [item] }],
  purchaseItemDetail: [{ data: [{ category: 'Chairs', quantity: 2 }] }],
  requestPurchaseItemDetail: [{ data: [{ category: 'Chairs', quantity: 2 }] }],
  leaveRequest: [undefined],
  workFromHome: [undefined],
  shippingForm: [undefined],
  supportForm: [{ cateId: 102, subCateId: 505, requestTypeId: 35 }],
  feedbackForm: [undefined],

  wikiHome: [undefined],
  categoryDetail: [{ id: 'rules' }],
  wikiDocumentDetail: [{ id: 'annual-leave' }],
  relatedDocumentList: [{ relatedDocuments: [document] }],
  pickForYou: [{ data: [document] }],

  contactTabbar: [undefined],
  contacts: [undefined],
  department: [{ data: 'PDD' }],
  colleague: [undefined],
  supportContactDetail: [{ contactId: 'service-expenses' }],
  SupportCenterTopTab: [undefined],
  support: [undefined],
  requests: [undefined],

  myAsset: [undefined],
  assetDetail: [{ id: asset.RESOURCENAME, modelId: `${asset.COMPONENTID}` }],
  assetReturnForm: [undefined],
  assetTransferForm: [undefined],
  assetLostForm: [undefined],
  assetEditForm: [undefined],
  assetUpdateForm: [undefined],
  assetOrderDetail: [undefined],

  expenseHome: [undefined],
  transactionDetail: [{ id: 7037 }],
  transactionActivities: [{ historyData: [], status: 'in_progress', currentStep: 'verified' }],
  expenseActivityDetail: [{ transactionId: 3252, billId: 3252000 }],
  expenseApproveForm: [{ id: 7037 }],
  expenseRejectForm: [{ id: 7037 }],
  expenseDelegateForm: [{ id: 7037 }],
  costAllocateRule: [{ data: [] }],

  globalSearch: [undefined, { searchWord: 'badminton' }],
  staffCard: [undefined],
  parkingForm: [undefined],
  enrollCameraParking: [undefined],

  aiChatbot: [undefined, { conversationId: conversation.id }],
  artifacts: [undefined],
  artifactViewer: [{ artifactId: artifact.id, artifactType: 'text/html', title: 'Revenue' }],
  projects: [undefined],
  projectDetail: [project],
  projectInfo: [project],
  projectMembers: [project],
  projectAddMembers: [project],
  projectMemory: [project],
  projectFiles: [project],
  projectJoin: [{ token: 'unknown' }],

  fileViewer: [{ url: 'https://backend.test/media/documents/travel-guide.pdf', title: 'guide.pdf' }],
  galleryMedia: [undefined],
  inAppCamera: [undefined, { onlyPhoto: true }],
  cropPicture: [
    { path: 'file:///1.jpg', width: 800, height: 800, isRound: true, title: 'profile.editAvatar' },
  ],
})

/** A text that the opened screen must show. Screens without an entry only have to open. */
export const TEXTS: { [Name in RouteName | 'payroll' | 'hrProfile']?: string } = {
  homeMainScreen: 'Upcoming events',
  feedScreen: "What's on your mind",
  userDetail: 'Line manager',
  notification: 'Notification',
  eventDetail: 'Attendees',
  createFeed: 'Create post',
  myTask: 'Created date',
  myRequest: 'QR Code',
  taskDetail: 'Created date',
  requestDetail: 'Created date',
  leaveRequest: 'Leave request',
  wikiHome: 'Picks for you',
  wikiDocumentDetail: 'Everybody has',
  contacts: 'Support services',
  supportContactDetail: 'Contact info',
  department: 'Administrative head',
  support: 'Need Help',
  myAsset: 'Select',
  expenseHome: 'Open transactions',
  transactionDetail: 'Activities',
  expenseActivityDetail: 'Bill number',
  payroll: 'QuiboPay',
  hrProfile: 'Place of issue',
  staffCard: 'Remove Face Recognition',
  parkingForm: 'Parking Gate Face Access',
  enrollCameraParking: 'Hold your face in frame',
  projects: 'Created by you',
  privacy: 'Work anniversary',
  version: 'Version',
  galleryMedia: 'Choose photos',
}

const PARENTS: { [Name in RouteName]?: RouteName | TabRouteName } = {
  homeMainScreen: 'home',
  orvexTabBar: 'orvex',
  feedScreen: 'orvexTabBar',
  groupScreen: 'orvexTabBar',
  personalEventScreen: 'orvexTabBar',
  workTabBar: 'work',
  requestPortal: 'workTabBar',
  myTask: 'workTabBar',
  myRequest: 'workTabBar',
  wikiHome: 'document',
  categoryDetail: 'document',
  contactTabbar: 'supportContact',
  contacts: 'contactTabbar',
  department: 'contactTabbar',
  colleague: 'contactTabbar',
  SupportCenterTopTab: 'supportCenter',
  support: 'SupportCenterTopTab',
  requests: 'SupportCenterTopTab',
  myAsset: 'workingTools',
  expenseHome: 'expense',
  setting: 'profileStack',
  appLanguage: 'profileStack',
  birthdaySettings: 'privacy',
  workAnniversarySettings: 'privacy',
}
const TABS = new Set<string | undefined>([
  'home',
  'document',
  'orvex',
  'work',
  'supportCenter',
  'supportContact',
  'workingTools',
  'expense',
] satisfies TabRouteName[])

/** Returns the arguments with which the root navigator opens a screen that may be nested. */
export function wayTo(name: string, params?: object): [name: string, params?: object] {
  const parent = TABS.has(name) ? 'bottomTab' : PARENTS[name as RouteName]
  return parent ? wayTo(parent, { screen: name, params }) : [name, params]
}
