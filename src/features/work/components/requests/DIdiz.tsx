import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback } from 'react'
import { PlainText } from '@/design-system/text/PlainText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, variantStyle } from '@/design-system/theme/tokens'
import { sendEmail } from '@/foundation/helpers/contactActions'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { formatWorkDate } from '../../services/display'
import { isSameAccount } from '../../services/offeredActions'
import { LinkTile } from '../tiles/LinkTile'
import { GREETING_LINES, TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

/** The `domain` of people outside the company is their email address. */
function reachSigner(domain?: string | null) {
  if (!domain) return
  if (domain.includes('@')) void sendEmail(domain)
  else navigate('userDetail', { domain })
}

/** A document that needs a signature. */
export const DIdiz = observer(function DIdiz({ item, title, onPress }: RequestProps) {
  const { primary_5 } = useTheme()
  const { domain, displayName } = item.assignTo
  const isSigner = isSameAccount(domain, useStores().userStore.selfDomain)
  const Signer = useCallback(
    ({ children }: { children: ReactNode }) => (
      <PlainText accessibilityRole="link" style={styles.signer} onPress={() => reachSigner(domain)}>
        {children}
      </PlainText>
    ),
    [domain],
  )
  return (
    <RequestBody onPress={onPress} hasMore={false}>
      <TextHighlighter
        text={title}
        boldWords={[displayName ?? '']}
        highlightComponent={Signer}
        numberOfLines={GREETING_LINES}
        style={variantStyle.body1}
      />
      <TileText txTitle="work.description" content={item.EmailMessage?.Value ?? ''} />
      <TileText txTitle="work.documentGroup" content={item.EnvCategoryName?.Value ?? ''} />
      <TileText txTitle="work.title" content={item.Title?.Value ?? ''} />
      <TileText
        // The sender sees the note too.
        txTitle={isSigner ? 'work.noteForYou' : 'work.note'}
        content={item.PrivateMessage?.Value ?? ''}
      />
      <TileText txTitle="work.createdDate" content={formatWorkDate(item.createdDate)} />
      <LinkTile content={item.SeeDetail?.Value ?? ''} color={primary_5} />
    </RequestBody>
  )
})

const styles = StyleSheet.create({
  signer: { color: Colors.primary, fontFamily: FontFamily.medium, fontWeight: '500' },
})
