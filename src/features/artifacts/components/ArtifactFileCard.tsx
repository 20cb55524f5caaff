import { ActivityIndicator, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CommandIcon } from '@/design-system/icons/CommandIcon'
import { Download } from '@/design-system/icons/Download'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { push } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { ArtifactFileRef } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'
import { getArtifactTypeFromFileName, REACT_ARTIFACT_TYPE } from '../services/documents/artifactTypes'

/** A file that the assistant wrote: opens in the viewer, and can be saved. */
export function ArtifactFileCard({ file }: { file: ArtifactFileRef }) {
  const { path, title } = file
  const { aiChatbotStore: store } = useStores()
  const { primary, primary_1 } = useTheme()
  const [extension = ''] = /(?<=\.)[a-z\d]+$/i.exec(path) ?? []

  const open = () => {
    const conversationId = store.agentConversationId
    if (conversationId) {
      const { artifactType = REACT_ARTIFACT_TYPE } = getArtifactTypeFromFileName(path) ?? {}
      push('artifactViewer', { conversationId, path, artifactType, title })
    }
  }
  const [download, isBusy] = useOneCall(async () => {
    const conversationId = store.agentConversationId
    if (!conversationId) return
    try {
      const saved = await ArtifactServices.downloadArtifactFile(conversationId, path)
      await ArtifactServices.shareFile(saved, 'text/plain')
    } catch {
      showSnackBar({ txMessage: 'copilot.download_failed' })
    }
  })
  return (
    <View style={styles.card} testID="artifact-file">
      <Touchable style={styles.body} onPress={open}>
        <View style={[styles.tile, { backgroundColor: primary_1 }]}>
          <CommandIcon width={18} height={18} color={primary} />
        </View>
        <View style={styles.texts}>
          <BaseText variant="subtitle2" fontStyle="semi-bold" numberOfLines={1}>
            {title}
          </BaseText>
          <BaseText numberOfLines={1} textColor={Colors.grey_05}>
            {`Code · ${extension.toUpperCase()}`}
          </BaseText>
        </View>
      </Touchable>
      <Touchable style={styles.download} hitSlop={6} disabled={isBusy} aria-busy={isBusy} onPress={download}>
        {isBusy ? (
          <ActivityIndicator size="small" color={primary} />
        ) : (
          <>
            <Download width={14} height={14} color={Colors.black_03} />
            <BaseText fontStyle="medium" multilangKey="copilot.download" />
          </>
        )}
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    marginVertical: Spacing.XS,
    paddingRight: Spacing.S,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.S, padding: Spacing.S },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
  },
  texts: { flex: 1 },
  download: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    minWidth: 64,
    minHeight: 32,
    paddingHorizontal: Spacing.S,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
})
