import { observer } from 'mobx-react-lite'
import { Fading } from '@/design-system/feedback/Fading'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { ParseLink } from '../../components/ParseLink'
import { useParseLink } from '../../queries/useParseLink'
import { useController } from '../model/createComposer'
import { hostOf } from '../model/links'

function HandleParseLink({ url, links }: { url: string; links: string[] }) {
  const { onCloseParseLink } = useController()
  const { data, isPending } = useParseLink(url)
  const host = hostOf(url)
  return (
    <Fading isShown={!isPending} style={styles.card}>
      <ParseLink
        isShowCloseAction
        isShowChangeAction={links.length > 1}
        thumbnail={data?.thumbnail}
        title={data?.title || host}
        description={data?.description || host}
        onClose={onCloseParseLink}
        onChange={() => navigate('parseLinksSelectScreen', { links, currentLink: url })}
      />
    </Fading>
  )
}

/** The preview of one address in the text. Pictures take its place. */
export const CreateFeedParseLinks = observer(function CreateFeedParseLinks() {
  const { camera } = useStores().uploadAttachmentStore
  const { parseLinks, parseLinkIndex = -1, storageMedia } = useController().state
  const url = parseLinks[parseLinkIndex]
  if (!url || storageMedia.length || camera) return null
  return <HandleParseLink key={url} url={url} links={[...new Set(parseLinks)]} />
})

const styles = StyleSheet.create({ card: { marginTop: Spacing.L, marginHorizontal: Spacing.L } })
