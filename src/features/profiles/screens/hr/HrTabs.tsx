import { observer } from 'mobx-react-lite'
import { type ReactElement, useLayoutEffect, useState } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { AppTab } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import type { HrModule } from '../../model/otpMutations'

export type Tab = { key: string; txLabel: TextKey; scene: ReactElement }

const renderScene = ({ route }: { route: Pick<Tab, 'scene'> }) => route.scene

/** Tabs with parts of the user's HR record, which is fetched again each time the screen opens. */
export const HrTabs = observer(function HrTabs({ module, tabs }: { module: HrModule; tabs: Tab[] }) {
  const { userStore, hrProfileStore } = useStores()
  const [routes] = useState(() => tabs.map((tab) => ({ ...tab, tabBarLabel: translate(tab.txLabel) })))
  const [isAsked, setIsAsked] = useState(false)
  const { uuid } = hrProfileStore
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new one-time code changes `uuid`, which fetches again
  useLayoutEffect(() => {
    const code = userStore.profile?.code
    if (code) void hrProfileStore.fetchHrProfile(code).then(() => setIsAsked(true))
  }, [userStore, hrProfileStore, uuid])

  // Do not show a failed request as an empty record. It has also ended the access, so a retry needs a new
  // one-time code.
  const hasFailed = isAsked && !hrProfileStore.dataProfile && !hrProfileStore.isRefreshing
  return (
    <ScreenRootView transparentBackground>
      {hasFailed ? (
        <CouldNotLoad onRetry={() => hrProfileStore.checkSessionFlow(module)} />
      ) : (
        <AppTab routes={routes} renderScene={renderScene} />
      )}
    </ScreenRootView>
  )
})
