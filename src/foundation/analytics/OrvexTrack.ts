import { log } from '@/foundation/helpers/log'
import { analytics } from '@/platform/analytics'

/** Routes that are reported to analytics, with the screen name and screen class used there. */
const screens: Readonly<Record<string, [screenName: string, screenClass: string]>> = {
  eventDetail: ['EventDetail', '@Orvex'],
  postDetail: ['FeedDetail', '@Orvex'],
  groupDetail: ['GroupDetail', '@Orvex'],
  groupScreen: ['Groups', '@Orvex'],
  feedScreen: ['MyDay', '@Orvex'],
  personalEventScreen: ['Events', '@Orvex'],
  feedOptionSetting: ['ExpirationSetting', '@Orvex'],
  myTask: ['MyTasks', 'Work'],
  myRequest: ['MyRequest', 'Work'],
  requestPortal: ['RequestPortal', 'Work'],
  taskDetail: ['TaskDetail', 'Work'],
  requestDetail: ['RequestDetail', 'Work'],
  leaveRequest: ['Leave_Request', 'Work'],
  workFromHome: ['Wfh_Request', 'Work'],
  homeMainScreen: ['Dashboard', 'Home'],
  hrProfile: ['HrProfile_Profile', 'Profile'],
  profile: ['About_Profile', 'Profile'],
  setting: ['Personalization_Settings', 'Profile'],
  staffCardHome: ['StaffCard_Info', 'StaffCard'],
  enrollCamera: ['Enroll FaceID', 'StaffCard'],
  feedback: ['Feedback', 'SupportCenter'],
  support: ['Support', 'SupportCenter'],
  colleague: ['Colleagues', 'Contacts'],
  department: ['Departments', 'Contacts'],
  contacts: ['Support Services', 'Contacts'],
  myAsset: ['MyAssets', 'WorkingTools'],
  wikiDocumentDetail: ['Document_Detail', 'Wiki'],
  wikiHome: ['Wiki_Tab', 'Wiki'],
  categoryDetail: ['Wiki_Category_Detail', 'Wiki'],
  globalSearch: ['GlobalSearch', 'GlobalSearch'],
  aiChatbot: ['AI Chatbot', 'Chatbot'],
  expenseHome: ['ExpenseHome', 'Expense'],
  transactionDetail: ['TransactionDetail', 'Expense'],
}

export const OrvexTrack = {
  logScreenView(routeName: string) {
    if (!Object.hasOwn(screens, routeName)) return
    const [screenName, screenClass] = screens[routeName]
    log.green(`Tracking screen: ${screenName} | class: ${screenClass}`)
    analytics.logScreenView(screenName, screenClass)
  },

  setUserProperty(name: string, value: unknown) {
    analytics.setUserProperty(name, String(value))
  },
}
