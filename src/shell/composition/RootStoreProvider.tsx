import { createContext } from 'mst-query'
import type { ReactNode } from 'react'
import { updateTheme } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { followPersonalTheme } from '@/foundation/personalization/followPersonalTheme'
import { setRootStore } from '@/foundation/state/useStores'
import { createRoot } from './stores'

const { client, root } = createRoot()
setRootStore(root)
followPersonalTheme(root.configStore, (shades) => updateTheme(() => ({ ...AppTheme, ...shades })))

const { QueryClientProvider } = createContext(client)

/** Provides the state tree and its mutation models to the whole app. */
export const RootStoreProvider = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider>{children}</QueryClientProvider>
)
