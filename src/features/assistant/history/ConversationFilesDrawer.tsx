import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { navigate } from '@/foundation/navigation/navigationService'
import { showMedia } from '@/overlays/hosts/calls'
import type { ConversationAttachment } from '../model/records'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { DANGER } from './ConfirmDialog'
import { DrawerHeader } from './DrawerHeader'
import { FileRow } from './FileRow'
import { SideDrawer } from './SideDrawer'
import { useConversationFiles } from './useConversationFiles'

/** Long enough for the drawer to slide out first. */
const PICTURE_DELAY_MS = 250

export type ConversationFilesDrawerProps = {
  conversationId?: string
  visible: boolean
  onClose: () => void
}

/** Closes the drawer and shows a file. Ignores taps while another file is being opened. */
function useOpenFile({ visible, onClose }: ConversationFilesDrawerProps) {
  const navigation = useNavigation()
  const [openingFileId, setOpeningFileId] = useState<string>()
  const latest = useRef({ visible, onClose, isOpening: false })
  Object.assign(latest.current, { visible, onClose })

  const open = useCallback(
    async ({ id, mimeType, originalFileName }: ConversationAttachment) => {
      if (latest.current.isOpening) return
      latest.current.isOpening = true
      setOpeningFileId(id)
      const view = await AiChatbotServices.getAttachmentViewUrl(id).catch(() => undefined)
      latest.current.isOpening = false
      setOpeningFileId(undefined)
      // Do not open the file if the user closed the drawer while the request was in flight.
      if (!view || !latest.current.visible || !navigation.isFocused()) return
      latest.current.onClose()
      const { viewUrl } = view
      if (!mimeType.startsWith('image/')) {
        return navigate('fileViewer', { title: view.originalFileName || originalFileName, url: viewUrl })
      }
      setTimeout(() => {
        if (navigation.isFocused()) showMedia([{ id: viewUrl, path: viewUrl, type: 'image' }], 0)
      }, PICTURE_DELAY_MS)
    },
    [navigation],
  )
  return { open, openingFileId }
}

function Files(props: ConversationFilesDrawerProps) {
  const { safeAreaInsets } = useCustomInset()
  const { primary } = useTheme()
  const query = useConversationFiles(props.conversationId)
  const { rows: files, isFetching, isFailed, loadMore } = query
  const { open, openingFileId } = useOpenFile(props)

  const renderItem = useCallback(
    ({ item, index }: RowInfo<ConversationAttachment>) => (
      <FileRow file={item} position={index + 1} isOpening={item.id === openingFileId} onPress={open} />
    ),
    [open, openingFileId],
  )
  const failure = isFailed ? (
    <LoadFailure style={styles.failure} onRetry={files.length ? loadMore : query.refresh} />
  ) : null
  const spinner = <LoadingCustom size={24} tintColor={primary} />
  return (
    <>
      <DrawerHeader title={translate('copilot.files')} crossColor={DANGER} onClose={props.onClose} />
      {files.length ? (
        <FlatList
          testID="conversation-files"
          data={files}
          renderItem={renderItem}
          separatorSize="none"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: safeAreaInsets.bottom + Spacing.L }}
          ListFooterComponent={isFetching ? <View style={styles.next}>{spinner}</View> : failure}
          onEndReached={isFailed ? undefined : loadMore}
          onEndReachedThreshold={0.3}
        />
      ) : (
        <View style={styles.middle}>
          {isFetching
            ? spinner
            : (failure ?? (
                <BaseText
                  variant="subtitle2"
                  textColor={Colors.grey_05}
                  multilangKey="copilot.no_files_yet"
                />
              ))}
        </View>
      )}
    </>
  )
}

/** All files attached to the questions of a conversation. */
export const ConversationFilesDrawer = (props: ConversationFilesDrawerProps) => (
  <SideDrawer label={translate('copilot.files')} visible={props.visible} onClose={props.onClose}>
    <Files {...props} />
  </SideDrawer>
)

const styles = StyleSheet.create({
  failure: { padding: Spacing.L },
  next: { alignItems: 'center', padding: Spacing.L },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
