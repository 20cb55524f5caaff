import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { AppTab, type AppTabRoute } from '@/design-system/layout/AppTab'
import { RefreshScrollView } from '@/design-system/lists/RefreshScrollView'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { WikiTypeScene } from './WikiTypeScene'

type Props = {
  route: { params?: { id?: string } }
  navigation: { setParams(params: { id?: string }): void }
}

/** With four or more tabs, the visible width of the fourth, which shows that the tab bar scrolls. */
const PEEP = 60
const widthOf = (count: number) => (count > 3 ? (deviceWidth - PEEP) / 3 : deviceWidth / count)

/** The selected tab. A link can name a type before the types have loaded. The route follows the selection. */
function useSelectedType(ids: string[], { route, navigation }: Props) {
  const wanted = route.params?.id
  const [shown, setShown] = useState(wanted)
  const isKnown = wanted !== undefined && ids.includes(wanted)
  useEffect(() => {
    if (isKnown) setShown(wanted)
  }, [isKnown, wanted])
  const select = (index: number) => {
    setShown(ids[index])
    navigation.setParams({ id: ids[index] })
  }
  return [Math.max(0, ids.indexOf(shown ?? '')), select] as const
}

/** The home screen of the wiki, with a tab for each wiki type. */
const WikiHomeScreen = observer(function WikiHomeScreen(props: Props) {
  const { wikiStore } = useStores()
  const lang = useLanguage() as AppLanguageCode
  const types = wikiStore.typesData
  const [index, select] = useSelectedType(
    types.map(({ id }) => id),
    props,
  )
  const loadTypes = useCallback(() => void wikiStore.fetchWikiTypes(), [wikiStore])
  useFocusEffect(loadTypes)

  const routes = types.map(({ id, name }): AppTabRoute => ({ key: id, tabBarLabel: name[lang] ?? '' }))
  const renderScene = ({ route }: { route: AppTabRoute }) => (
    <WikiTypeScene id={route.key} isFocused={route.key === routes[index]?.key} />
  )
  return (
    // The data stored on the device can be shown without a connection. The gaps between the groups show the
    // background of the app, which is grey.
    <ScreenRootView
      testID={TestIDs.wiki.home.screen}
      showInternetOffScreen={false}
      transparentBackground={routes.length > 0}
    >
      {routes.length > 0 ? (
        <AppTab
          routes={routes}
          renderScene={renderScene}
          index={index}
          onChangeTab={select}
          tabWidth={widthOf(routes.length)}
          labelColor={AppTheme.character_primary}
        />
      ) : wikiStore.types.isWaiting || wikiStore.isLoading ? null : (
        <RefreshScrollView refreshing={false} onRefresh={loadTypes} contentContainerStyle={styles.empty}>
          {wikiStore.types.isFailed ? (
            <CouldNotLoad onRetry={loadTypes} />
          ) : (
            <ErrorView.Empty allowGoBack={false} />
          )}
        </RefreshScrollView>
      )}
    </ScreenRootView>
  )
})

export default WikiHomeScreen

const styles = StyleSheet.create({ empty: { flexGrow: 1 } })
