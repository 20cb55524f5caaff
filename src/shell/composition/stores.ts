import type { Instance, IStateTreeNode } from 'mobx-state-tree'
import { createRootStore, QueryClient } from 'mst-query'
import { createAiChatbotStore } from '@/features/assistant/model/AiChatbotStore'
import { createBillDetailStore } from '@/features/expense/model/BillDetailStore'
import { createExpenseStore } from '@/features/expense/model/ExpenseStore'
import { createHomeStore } from '@/features/home-notifications/model/HomeStore'
import { createNotificationStore } from '@/features/home-notifications/model/NotificationStore'
import * as pushMessaging from '@/features/home-notifications/services/pushMessaging'
import { createHrProfileStore } from '@/features/profiles/model/HrProfileStore'
import { createIntroductionStore } from '@/features/profiles/model/IntroductionStore'
import { createUserStore } from '@/features/profiles/model/UserStore'
import { createGlobalSearchStore } from '@/features/search/model/GlobalSearchStore'
import { createFaceEnrollmentParkingStore } from '@/features/staff-card/model/FaceEnrollmentParkingStore'
import { createFaceEnrollmentStore } from '@/features/staff-card/model/FaceEnrollmentStore'
import { createWikiStore } from '@/features/wiki/model/WikiStore'
import { createWorkStore } from '@/features/work/model/WorkStore'
import { createNetworkStore } from '@/foundation/network/NetworkStore'
import { createConfigStore } from '@/foundation/personalization/ConfigStore'
import { FRESH_MS } from '@/foundation/query/queryClient'
import { createAppSettingsStore } from '@/foundation/remote-settings/AppSettingsStore'
import { startRootReactions } from '@/foundation/state/rootReactions'
import { createUploadAttachmentStore } from '@/overlays/attachments/UploadAttachmentStore'
import { createFileDownloadStore } from '@/overlays/files/FileDownloadStore'
import { createAuthStore } from '@/shell/auth/AuthStore'
import { createBottomNavStore } from '@/shell/tabs/BottomNavStore'
import { createVersionControlStore } from '@/shell/updates/VersionControlStore'

/** All stores of the app, in the order in which they start. */
const stores = {
  authStore: createAuthStore,
  userStore: createUserStore,
  versionControlStore: createVersionControlStore,
  homeStore: createHomeStore,
  wikiStore: createWikiStore,
  workStore: createWorkStore,
  bottomNavStore: createBottomNavStore,
  globalSearchStore: createGlobalSearchStore,
  notificationStore: createNotificationStore,
  hrProfileStore: createHrProfileStore,
  uploadAttachmentStore: createUploadAttachmentStore,
  introductionStore: createIntroductionStore,
  aiChatbotStore: createAiChatbotStore,
  networkStore: createNetworkStore,
  faceEnrollmentStore: createFaceEnrollmentStore,
  appSettingsStore: createAppSettingsStore,
  fileDownloadStore: createFileDownloadStore,
  expenseStore: createExpenseStore,
  billDetailStore: createBillDetailStore,
  faceEnrollmentParkingStore: createFaceEnrollmentParkingStore,
  configStore: createConfigStore,
}

/** What the app does with push messages. */
export type PushMessaging = typeof pushMessaging

type StoreName = keyof typeof stores

// Each store's type is worked out only when that store is read, so stores may refer to one another through
// the root without their types running in a circle.
export type Stores = { [Name in StoreName]: Instance<ReturnType<(typeof stores)[Name]>> }

export type RootStoreInstance = Stores &
  IStateTreeNode & {
    /** Drops the records of server queries that nothing refers to any more. */
    runGc(): void
  }

/** A new state tree with every store running, and the client of its query and mutation models. */
export function createRoot() {
  const names = Object.keys(stores) as StoreName[]
  const RootStore = createRootStore(Object.fromEntries(names.map((name) => [name, stores[name]()])))
  const client = new QueryClient({ RootStore, queryOptions: { staleTime: FRESH_MS } }).init()
  const root = client.rootStore as unknown as RootStoreInstance
  // A store comes into being when it is first read, and some have work to do from the start.
  for (const name of names) void root[name]
  startRootReactions(root, pushMessaging)
  return { client, root }
}
