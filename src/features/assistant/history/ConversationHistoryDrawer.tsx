import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { AgentPin } from '@/design-system/icons/AgentPin'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useLoadMore } from '@/foundation/hooks/useLoadMore'
import { keyboard } from '@/platform/keyboard'
import type { ConversationSummary } from '../model/records'
import { ConfirmDialog } from './ConfirmDialog'
import { ConversationItem } from './ConversationItem'
import { ConversationMenu, type ItemMenu } from './ConversationMenu'
import { conversationRows, type HistoryRow } from './conversationRows'
import { DrawerHeader } from './DrawerHeader'
import { RenameDialog } from './RenameDialog'
import { SideDrawer } from './SideDrawer'

export type ConversationHistoryDrawerProps = {
  agentName: string
  conversations: ConversationSummary[]
  pinnedConversations: ConversationSummary[]
  isLoading: boolean
  hasNextPage: boolean
  /** Defined if loading the past or the pinned conversations has failed. */
  onRetry?: () => void
  visible: boolean
  onClose: () => void
  onSelectConversation: (id: string) => void
  onLoadMore: () => void
  onPinConversation?: (id: string) => void
  onUnpinConversation?: (id: string) => void
  onRenameConversation?: (id: string, name: string) => void
  onDeleteConversation?: (id: string) => void
}

/** A search loads further pages until it has found this many rows, which fill the drawer. */
const ENOUGH_FOUND = 15
/** While a search loads further pages, the note that it is still running appears only after this time. */
const SEARCH_MS = 400

const typeOf = (row: HistoryRow) => ('title' in row ? 'title' : 'conversation')

const SectionTitle = ({ title }: { title: string }) => (
  <View style={styles.section}>
    {title === 'Pinned' ? <AgentPin width={14} height={14} color={Colors.grey_05} /> : null}
    <BaseText
      fontStyle="medium"
      textColor={Colors.grey_05}
      accessibilityRole="header"
      style={styles.capitals}
    >
      {title}
    </BaseText>
  </View>
)

function History(props: ConversationHistoryDrawerProps) {
  const { conversations, pinnedConversations, isLoading, hasNextPage, onRetry } = props
  const { bottom } = useCustomInset()
  const [searchText, setSearchText] = useState('')
  const [itemMenu, setItemMenu] = useState<ItemMenu>()
  const [deleteTargetId, setDeleteTargetId] = useState<string>()
  const [renameTarget, setRenameTarget] = useState<{ id: string; name: string }>()

  const rows = useMemo(
    () => conversationRows(pinnedConversations, conversations, searchText),
    [pinnedConversations, conversations, searchText],
  )
  const isSearching = Boolean(searchText.trim())
  const loadMore = useLoadMore(
    { fetchNextPage: props.onLoadMore, hasNextPage, isFetching: isLoading, isError: Boolean(onRetry) },
    0,
  )
  const wantsMore = isSearching && rows.length < ENOUGH_FOUND
  const isUnfinished = isLoading || hasNextPage
  // biome-ignore lint/correctness/useExhaustiveDependencies: once per loaded page, not after a failure
  useEffect(() => {
    if (wantsMore) loadMore()
  }, [wantsMore, conversations, loadMore])

  const latest = useRef(props)
  latest.current = props
  const open = useCallback((id: string) => {
    latest.current.onSelectConversation(id)
    latest.current.onClose()
  }, [])
  const openMenu = useCallback((menu: ItemMenu) => {
    keyboard.dismiss()
    setItemMenu(menu)
  }, [])
  const renderItem = useCallback(
    ({ item }: RowInfo<HistoryRow>): ReactNode =>
      'title' in item ? (
        <SectionTitle title={item.title} />
      ) : (
        <ConversationItem item={item} onOpen={open} onMenuOpen={openMenu} />
      ),
    [open, openMenu],
  )
  const askForName = (id: string) => {
    const isMeant = (entry: ConversationSummary) => entry.id === id
    const name = (conversations.find(isMeant) ?? pinnedConversations.find(isMeant))?.name ?? ''
    setRenameTarget({ id, name })
  }

  const failure = onRetry && !isLoading ? <LoadFailure style={styles.failure} onRetry={onRetry} /> : null
  return (
    <>
      <DrawerHeader title={props.agentName} onClose={props.onClose} />
      <View style={styles.search}>
        <TextInput
          prefix={<SearchIcon width={16} height={16} color={Colors.grey_05} />}
          placeholder={translate('copilot.search_conversations')}
          backgroundColor={Colors.grey_15}
          borderRadius={Radius.S}
          borderWidth={0}
          returnKeyType="search"
          autoCapitalize="none"
          onChangeText={setSearchText}
          onClearText={() => setSearchText('')}
        />
      </View>
      {isSearching && !rows.length && !failure ? (
        <MotionView motion={{ ...fadeIn(150), delay: isUnfinished ? SEARCH_MS : 0 }} style={styles.note}>
          <BaseText
            variant="subtitle2"
            textColor={Colors.grey_05}
            multilangKey={isUnfinished ? 'copilot.project_searching' : 'copilot.no_conversations_found'}
          />
        </MotionView>
      ) : (
        <FlatList
          testID="conversations"
          data={rows}
          renderItem={renderItem}
          getItemType={typeOf}
          separatorSize="none"
          showEmptyListMessage={false}
          ListFooterComponent={failure}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
          onEndReached={loadMore}
          onEndReachedThreshold={0.3}
        />
      )}
      {itemMenu && props.visible ? (
        <ConversationMenu
          menu={itemMenu}
          isPinned={pinnedConversations.some(({ id }) => id === itemMenu.id)}
          onClose={() => setItemMenu(undefined)}
          onPin={(id) => props.onPinConversation?.(id)}
          onUnpin={(id) => props.onUnpinConversation?.(id)}
          onRename={askForName}
          onDelete={setDeleteTargetId}
        />
      ) : null}
      {renameTarget ? (
        <RenameDialog
          name={renameTarget.name}
          onClose={() => setRenameTarget(undefined)}
          onSave={(name) => props.onRenameConversation?.(renameTarget.id, name)}
        />
      ) : null}
      {deleteTargetId ? (
        <ConfirmDialog
          title="copilot.delete_conversation"
          body="copilot.this_action_cannot_be_undone"
          confirmLabel="copilot.delete"
          confirmDanger
          onCancel={() => setDeleteTargetId(undefined)}
          onConfirm={() => {
            setDeleteTargetId(undefined)
            props.onDeleteConversation?.(deleteTargetId)
          }}
        />
      ) : null}
    </>
  )
}

/** The list of past conversations, to search, open, pin, rename and delete them. */
export const ConversationHistoryDrawer = (props: ConversationHistoryDrawerProps) => (
  <SideDrawer label={translate('copilot.conversations')} visible={props.visible} onClose={props.onClose}>
    <History {...props} />
  </SideDrawer>
)

const styles = StyleSheet.create({
  search: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  failure: { paddingVertical: Spacing.S, paddingHorizontal: Spacing.L },
  note: { alignItems: 'center', padding: Spacing.XXL },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    paddingHorizontal: Spacing.L,
    paddingTop: Spacing.M,
    paddingBottom: Spacing.XXS,
  },
  capitals: { textTransform: 'uppercase' },
})
