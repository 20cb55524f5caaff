import { type ReactElement, useLayoutEffect, useState } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { AppTab } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'

export type Tab = { key: string; txLabel: TextKey; scene: ReactElement }

const renderScene = ({ route }: { route: Pick<Tab, 'scene'> }) => route.scene

/** Parts of the person's HR record, which is read anew each time such a screen opens. */
export function HrTabs({ tabs }: { tabs: Tab[] }) {
  const { userStore, hrProfileStore } = useStores()
  const [routes] = useState(() => tabs.map((tab) => ({ ...tab, tabBarLabel: translate(tab.txLabel) })))
  useLayoutEffect(() => {
    const code = userStore.profile?.code
    if (code) void hrProfileStore.fetchHrProfile(code)
  }, [userStore, hrProfileStore])
  return (
    <ScreenRootView transparentBackground>
      <AppTab routes={routes} renderScene={renderScene} />
    </ScreenRootView>
  )
}
