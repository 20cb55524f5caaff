import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { FilterTag } from '@/design-system/inputs/FilterTag'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { CentredHeader } from '@/design-system/layout/CentredHeader'
import { DismissKeyboardView } from '@/design-system/layout/DismissKeyboardView'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { push } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import { ArtifactCard } from '../components/ArtifactCard'
import { ArtifactsEmptyState } from '../components/ArtifactsEmptyState'
import { type ArtifactTab, getArtifactKindFilter } from '../components/artifactCardLook'
import type { ArtifactSummary } from '../model/records'
import type { NewArtifactType } from '../sheets/CreateArtifactSheet'

const TABS: { id: ArtifactTab; displayName: string }[] = [
  { id: 'all', displayName: 'general.all' },
  { id: 'inline', displayName: 'Inline artifacts' },
  { id: 'react', displayName: 'React file' },
]

const open = ({ id, artifactType, title }: ArtifactSummary) =>
  push('artifactViewer', { artifactId: id, artifactType, title })

const renderCard = ({ item }: RowInfo<ArtifactSummary>) => <ArtifactCard item={item} onPress={open} />

const Plus = () => <PlusIcon width={16} height={16} color={Colors.white_01} />

type Props = { navigation: { goBack(): void; isFocused(): boolean } }

/** Everything that the assistant has built for the person. */
export const ArtifactsScreenInner = observer(function ArtifactsScreenInner({ navigation }: Props) {
  const { aiChatbotStore: store } = useStores()
  const { bottom } = useCustomInset()
  const [search, setSearch] = useState('')
  const [tab, setTab] = useState<ArtifactTab>('all')
  // Until then nobody can say that there is nothing.
  const [hasAsked, setHasAsked] = useState(false)
  useEffect(() => {
    void store.loadArtifacts(1)
    setHasAsked(true)
  }, [store])

  const { artifacts, isLoadingArtifacts } = store
  const failedPage = store.failedPages.artifacts
  const failure =
    failedPage && !isLoadingArtifacts ? <LoadFailure onRetry={() => store.loadArtifacts(failedPage)} /> : null
  const wanted = search.trim().toLowerCase()
  const found = artifacts.filter(
    ({ kind, title }) =>
      (tab === 'all' || getArtifactKindFilter(kind) === tab) &&
      String(title ?? '')
        .toLowerCase()
        .includes(wanted),
  )
  const loadMore = useCallback(() => {
    if (store.artifactsPagination?.hasNextPage && !store.isLoadingArtifacts && !store.failedPages.artifacts) {
      void store.loadArtifacts(store.artifactsPage + 1)
    }
  }, [store])

  /** The chat below takes the request for the new artifact into its field. */
  const start = (type: NewArtifactType) => {
    if (!navigation.isFocused()) return // the person has gone back by hand
    MyEventEmitter.emit('createArtifactPrompt', translate(`copilot.create_artifact_prompt_${type}`))
    navigation.goBack()
  }
  const create = () => {
    keyboard.dismiss()
    showBottomSheet('createArtifact', { props: { onSelectType: start } })
  }

  return (
    <DismissKeyboardView style={styles.screen}>
      <CentredHeader title="Artifacts" />
      <BaseText
        variant="subtitle2"
        textColor={Colors.grey_05}
        multilangKey="copilot.artifacts_subtitle"
        style={styles.subtitle}
      />
      <View style={styles.side}>
        <SearchBox txPlaceholder="copilot.search_artifacts" onChangeText={setSearch} />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {TABS.map((each) => (
          <FilterTag key={each.id} data={each} isChosen={each.id === tab} onPress={() => setTab(each.id)} />
        ))}
      </ScrollView>
      {found.length || isLoadingArtifacts || !hasAsked || failure ? (
        <FlatList
          testID="artifacts"
          data={found}
          renderItem={renderCard}
          ListFooterComponent={failure}
          showEmptyListMessage={false}
          separatorBackgroundColor={Colors.transparent}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          onEndReachedThreshold={0.3}
          onEndReached={loadMore}
        />
      ) : (
        <ArtifactsEmptyState isFiltered={Boolean(wanted || artifacts.length)} />
      )}
      <View style={[styles.footer, { paddingBottom: bottom + Spacing.M }]}>
        <Button multilangLabel="copilot.create_artifact" Leading={Plus} onPress={create} />
      </View>
    </DismissKeyboardView>
  )
})

export default ArtifactsScreenInner

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  subtitle: { paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  side: { paddingHorizontal: Spacing.L },
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { gap: Spacing.XS, paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  list: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  footer: {
    flexDirection: 'row',
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
  },
})
