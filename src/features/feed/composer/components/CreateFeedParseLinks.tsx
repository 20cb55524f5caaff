import { observer } from 'mobx-react-lite'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useController } from '../model/createComposer'
import { LinkPreviewCard } from './LinkPreviewCard'

/** The preview of one link in the text. Hidden if the post has pictures or videos. */
export const CreateFeedParseLinks = observer(function CreateFeedParseLinks() {
  const { camera } = useStores().uploadAttachmentStore
  const { state, onCloseParseLink } = useController()
  const { parseLinks, parseLinkIndex = -1, storageMedia } = state
  const url = parseLinks[parseLinkIndex]
  if (!url || storageMedia.length || camera) return null
  const links = [...new Set(parseLinks)]
  return (
    <LinkPreviewCard
      key={url}
      url={url}
      isShowCloseAction
      isShowChangeAction={links.length > 1}
      style={styles.card}
      onClose={onCloseParseLink}
      onChange={() => navigate('parseLinksSelectScreen', { links, currentLink: url })}
    />
  )
})

const styles = StyleSheet.create({ card: { marginTop: Spacing.L, marginHorizontal: Spacing.L } })
