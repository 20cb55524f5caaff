import { useMemo } from 'react'
import { View } from 'react-native'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { AppTab, type AppTabRoute } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { goBack } from '@/foundation/navigation/navigationService'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLanguage } from '@/i18n/useLanguage'
import type { ConnectionType } from '../../queries/useConnectionList'
import { ConnectScene } from './ConnectScene'
import { initConnectionListState, useController } from './useController'

type Tab = AppTabRoute & { key: ConnectionType }

const createTabs = (): Tab[] => [
  { key: 'CONNECT_TO_YOU', tabBarLabel: translate('profile.connection.connectToYou') },
  { key: 'CONNECTING', tabBarLabel: translate('profile.connection.connecting') },
]

const renderScene = ({ route }: { route: Tab }) => <ConnectScene type={route.key} />

/** The signed-in user's connections, in both directions. */
function ConnectionListScreen() {
  const { changeTextDebouncing } = useController()
  const language = useLanguage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels follow the language
  const tabs = useMemo(createTabs, [language])
  return (
    <View style={styles.screen}>
      <HeaderSearch
        isSafeArea
        placeholder={translate('profile.connection.placeholderSearch')}
        debounceDuration={300}
        onBackPress={goBack}
        onTextChangeDebounce={changeTextDebouncing}
        onClearTextSearch={() => changeTextDebouncing('')}
      />
      <AppTab routes={tabs} renderScene={renderScene} />
    </View>
  )
}

export default withLocalState(initConnectionListState, ConnectionListScreen)

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white_01 } })
