import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { CollectionPage } from '@/design-system/lists/CollectionPage'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { foldForSearch } from '@/foundation/helpers/plainText'
import { push } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import { ArtifactCard } from '../components/ArtifactCard'
import { ArtifactsEmptyState } from '../components/ArtifactsEmptyState'
import { type ArtifactTab, getArtifactKindFilter } from '../components/artifactCardLook'
import type { ArtifactSummary } from '../model/records'
import type { NewArtifactType } from '../sheets/CreateArtifactSheet'

/** A search or a tab loads further pages until it has found this many artifacts, which fill the screen. */
const ENOUGH_FOUND = 10

const TABS: { id: ArtifactTab; displayName: string }[] = [
  { id: 'all', displayName: 'general.all' },
  { id: 'inline', displayName: 'Inline artifacts' },
  { id: 'react', displayName: 'React file' },
]

const open = ({ id, artifactType, title }: ArtifactSummary) =>
  push('artifactViewer', { artifactId: id, artifactType, title })

const renderCard = ({ item }: RowInfo<ArtifactSummary>) => <ArtifactCard item={item} onPress={open} />

const list = {
  testID: 'artifacts',
  renderItem: renderCard,
  separatorBackgroundColor: Colors.transparent,
  contentContainerStyle: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
}

const spinner = (
  <View style={{ alignItems: 'center' }}>
    <LoadingCustom size={32} />
  </View>
)

type Props = { navigation: { goBack(): void; isFocused(): boolean } }

/** The artifacts that the assistant has created for the user. */
export const ArtifactsScreenInner = observer(function ArtifactsScreenInner({ navigation }: Props) {
  const { aiChatbotStore: store } = useStores()
  const [search, setSearch] = useState('')
  const [tab, setTab] = useState<ArtifactTab>('all')
  useEffect(() => void store.loadArtifacts(1), [store])

  const { artifacts, artifactsPagination } = store
  const { isWaiting, isAsking, isFailed, error, refresh } = store.loads.artifacts
  const wanted = foldForSearch(search)
  const found = artifacts.filter(
    ({ kind, title }) =>
      (tab === 'all' || getArtifactKindFilter(kind) === tab) &&
      foldForSearch(String(title ?? '')).includes(wanted),
  )
  const loadMore = useCallback(() => {
    if (store.artifactsPagination?.hasNextPage) void store.loadArtifacts(store.artifactsPage + 1)
  }, [store])
  const wantsMore = found.length < ENOUGH_FOUND && !error && Boolean(artifactsPagination?.hasNextPage)
  useEffect(() => {
    if (wantsMore && !isAsking) loadMore()
  }, [wantsMore, isAsking, loadMore])

  /** Returns to the chat screen, which puts the prompt for the new artifact into its input field. */
  const start = (type: NewArtifactType) => {
    if (!navigation.isFocused()) return // the user has already gone back
    MyEventEmitter.emit('createArtifactPrompt', translate(`copilot.create_artifact_prompt_${type}`))
    navigation.goBack()
  }
  const create = () => {
    keyboard.dismiss()
    showBottomSheet('createArtifact', { props: { onSelectType: start } })
  }

  return (
    <CollectionPage
      title="Artifacts"
      txSubtitle="copilot.artifacts_subtitle"
      search={{ txPlaceholder: 'copilot.search_artifacts', onChangeText: setSearch }}
      tabs={TABS}
      tab={tab}
      onChangeTab={setTab}
      pages={{
        rows: found,
        isWaiting: isWaiting || isAsking || wantsMore,
        isFailed,
        hasNextPage: artifactsPagination?.hasNextPage,
        loadMore,
        refresh,
      }}
      list={list}
      loadingView={wantsMore ? spinner : undefined}
      emptyView={<ArtifactsEmptyState isFiltered={Boolean(wanted || artifacts.length)} />}
      create={{ label: 'copilot.create_artifact', onPress: create }}
    />
  )
})

export default ArtifactsScreenInner
