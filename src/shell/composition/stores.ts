import { type Instance, type IStateTreeNode, types } from 'mobx-state-tree'
import { QueryClient } from 'mst-query'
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

/** All stores of the app. Each is created when it is first read. */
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

/**
 * Stores that must exist from the start: they observe the connection, the sign-in, remote settings and
 * updates.
 */
const atWork = [
  'appSettingsStore',
  'networkStore',
  'userStore',
  'versionControlStore',
  'configStore',
] as const

/** The functions that handle push messages. */
export type PushMessaging = typeof pushMessaging

type StoreName = keyof typeof stores

// The type of a store is resolved only when that store is accessed, so stores can refer to each other through
// the root without circular types.
export type Stores = { [Name in StoreName]: Instance<ReturnType<(typeof stores)[Name]>> }

export type RootStoreInstance = Stores &
  IStateTreeNode & {
    /** Removes the records of server queries that are no longer referenced. */
    runGc(): void
  }

/** Creates the state tree and the client of its query and mutation models. */
export function createRoot() {
  const names = Object.keys(stores) as StoreName[]
  // The library's `createRootStore` would create every store at once.
  const RootStore = types
    .model('RootStore', Object.fromEntries(names.map((name) => [name, stores[name]()])))
    .actions(() => ({ runGc: () => client.queryStore.runGc() }))
  const client = new QueryClient({ RootStore, queryOptions: { staleTime: FRESH_MS } }).init()
  const root = client.rootStore as unknown as RootStoreInstance
  for (const name of atWork) void root[name]
  startRootReactions(root, pushMessaging)
  return { client, root }
}
