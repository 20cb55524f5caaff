import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { Animated, ScrollView, View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { FilterTags } from '@/design-system/inputs/FilterTags'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { showSnackBar } from '@/overlays/hosts/calls'
import { ConnectionCard } from './ConnectionCard'
import { CONNECTOR_GROUPS, membersOf } from './connectorGroups'
import { McpOAuthWebViewModal } from './McpOAuthWebViewModal'

const ALL = 'all'
const HEIGHT = 0.85 * deviceHeight

const Count = ({ count, isChosen }: { count: number; isChosen: boolean }) => {
  const { primary } = useTheme()
  return (
    <View style={[styles.count, isChosen && styles.countChosen]}>
      <BaseText fontStyle="medium" style={isChosen ? { color: primary } : styles.countText}>
        {String(count)}
      </BaseText>
    </View>
  )
}

/** The external services that the assistant may use on the user's behalf. */
export const McpConnectionsSheet = observer(function McpConnectionsSheet(props: {
  maxHeightAnimated?: MaxHeightAnimated
}) {
  const { aiChatbotStore: store } = useStores()
  const { safeAreaInsets } = useCustomInset()
  const [search, setSearch] = useState('')
  const [tab, setTab] = useState(ALL)
  const [pending, setPending] = useState<{ url: string; connectionName: string }>()
  const requireOAuth = useCallback(
    (url: string, connectionName: string) => setPending({ url, connectionName }),
    [],
  )
  useEffect(() => void store.loadMcpConnections(), [store])

  const connections = store.mcpConnections
  const { isLoaded, isFailed, refresh } = store.loads.mcpConnections
  const wanted = search.trim().toLowerCase()
  const found = connections.filter(({ name, description }) =>
    [name, description ?? ''].some((text) => text.toLowerCase().includes(wanted)),
  )
  const tabs = [
    { id: ALL, displayName: 'general.all', count: connections.length },
    ...CONNECTOR_GROUPS.map((group) => ({ ...group, count: membersOf(group, connections).length })),
  ].map(({ count, ...each }) => ({
    ...each,
    suffixIcon: count ? <Count count={count} isChosen={each.id === tab} /> : undefined,
  }))
  const sections = CONNECTOR_GROUPS.filter(({ id }) => tab === ALL || tab === id)
    .map((group) => ({ ...group, members: membersOf(group, found) }))
    .filter(({ members }) => members.length)

  /** Reloads the list even if the user has closed the page, because the sign-in may have succeeded. */
  const leaveSignIn = () => {
    setPending(undefined)
    void store.loadMcpConnections()
  }
  const succeed = () => {
    leaveSignIn()
    showSnackBar({ txMessage: 'copilot.connect_success' })
  }
  return (
    <Animated.View style={{ height: HEIGHT, maxHeight: props.maxHeightAnimated }}>
      <View style={styles.column}>
        <BaseText variant="h4" fontStyle="semi-bold" multilangKey="copilot.connectors" style={styles.side} />
        <View style={styles.side}>
          <SearchBox txPlaceholder="copilot.search_connectors" onChangeText={setSearch} />
        </View>
        <FilterTags tags={tabs} chosen={tab} onChoose={setTab} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={[styles.sections, { paddingBottom: safeAreaInsets.bottom + Spacing.M }]}
        >
          {sections.map(({ id, displayName, members }) => (
            <View key={id} style={styles.section}>
              <BaseText
                fontStyle="semi-bold"
                textColor={Colors.grey_05}
                multilangKey={displayName}
                style={styles.title}
              />
              {members.map((connection) => (
                <ConnectionCard key={connection.id} connection={connection} onRequireOAuth={requireOAuth} />
              ))}
            </View>
          ))}
          {sections.length || !isLoaded ? null : (
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="copilot.no_connectors_found"
              style={styles.empty}
            />
          )}
          {isFailed && !isLoaded ? <CouldNotLoad onRetry={refresh} /> : null}
        </ScrollView>
      </View>
      <McpOAuthWebViewModal
        visible={Boolean(pending)}
        title={pending?.connectionName}
        url={pending?.url}
        onClose={leaveSignIn}
        onSuccess={succeed}
      />
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  column: { flex: 1, gap: Spacing.M },
  side: { paddingHorizontal: Spacing.L },
  count: {
    minWidth: 18,
    alignItems: 'center',
    paddingHorizontal: Spacing.XXS,
    borderRadius: 9,
    backgroundColor: Colors.grey_15,
  },
  countChosen: { backgroundColor: Colors.white_01 },
  countText: { color: Colors.grey_05 },
  list: { flex: 1 },
  sections: { gap: Spacing.L, paddingHorizontal: Spacing.L },
  section: { gap: Spacing.S },
  title: { textTransform: 'uppercase' },
  empty: { paddingVertical: Spacing.XXXL, textAlign: 'center' },
})
