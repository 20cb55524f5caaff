import { createContext } from 'mst-query'
import type { ReactNode } from 'react'
import { updateTheme } from '@/design-system/theme/styles'
import { followPersonalTheme } from '@/foundation/personalization/followPersonalTheme'
import { setRootStore } from '@/foundation/state/useStores'
import { createRoot } from './stores'

const { client, root } = createRoot()
setRootStore(root)
followPersonalTheme(root.configStore, updateTheme)

const { QueryClientProvider } = createContext(client)

/** Provides the state tree and its mutation models to the whole app. */
export const RootStoreProvider = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider>{children}</QueryClientProvider>
)
