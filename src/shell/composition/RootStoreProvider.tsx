import { createContext } from 'mst-query'
import type { ReactNode } from 'react'
import { updateThemes } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import { followPersonalTheme } from '@/foundation/personalization/followPersonalTheme'
import { setRootStore } from '@/foundation/state/useStores'
import { createRoot } from './stores'

const { client, root } = createRoot()
setRootStore(root)
followPersonalTheme(root.configStore, (shades) => updateThemes(() => ({ ...AppTheme, ...shades })))

const { QueryClientProvider } = createContext(client)

/** Stands at the top of the app: everything below may use the state tree and its mutation models. */
export const RootStoreProvider = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider>{children}</QueryClientProvider>
)
