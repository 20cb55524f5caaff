import { observer } from 'mobx-react-lite'
import { useCallback, useLayoutEffect, useRef, useState } from 'react'
import { useColorScheme, View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { MoreOptionIcon } from '@/design-system/icons/MoreOptionIcon'
import { translate } from '@/design-system/text/translate'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { showAlertModal, showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { Box } from '@/overlays/menus/placeMenu'
import { clipboard } from '@/platform/clipboard'
import { DocumentFrame, type DocumentFrameHandle } from '@/platform/document-frame'
import { ArtifactActionsMenu } from '../components/ArtifactActionsMenu'
import { isShareable, useArtifact, useShareStatus } from '../hooks/useArtifact'
import { useArtifactExport } from '../hooks/useArtifactExport'
import { useThumbnail } from '../hooks/useThumbnail'
import { ArtifactServices } from '../services/ArtifactServices'
import { getDownloadExtensions } from '../services/artifactExport'
import { DARK_BACKGROUND } from '../services/documents/artifactStyles'
import { type ArtifactViewerParams, type LoadedArtifact, UnsupportedArtifact } from '../services/loadArtifact'

type Props = {
  route: { params?: ArtifactViewerParams }
  navigation: {
    goBack(): void
    isFocused(): boolean
    setOptions(options: { title: string; headerRight: () => React.ReactNode }): void
  }
}

/** For an address without parameters, which may have been typed by hand. */
const NOTHING: ArtifactViewerParams = { artifactPath: '' }

/** Shows one artifact on the full screen, with a menu of actions. */
const ArtifactViewerScreen = observer(function ArtifactViewerScreen({ route, navigation }: Props) {
  const { params = NOTHING } = route
  // A shared artifact has no title. One in its link could imitate a screen of the app.
  const title = 'artifactPath' in params ? '' : (params.title ?? '')
  const { aiChatbotStore: store } = useStores()
  const { artifact, load } = useArtifact(params)
  const [share, setShare] = useShareStatus(artifact)
  const frame = useRef<DocumentFrameHandle>(null)
  const { download, captureHeight, hearAnswer } = useArtifactExport(params, artifact, frame)
  const makeThumbnail = useThumbnail(artifact, frame)
  const [drawn, setDrawn] = useState<LoadedArtifact>()
  const [menu, setMenu] = useState<Box>()
  const closeMenu = useCallback(() => setMenu(undefined), [])
  const isDark = useColorScheme() === 'dark'

  const isReady = Boolean(artifact)
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerRight: () => <MoreButton disabled={!isReady} onOpen={setMenu} /> })
  }, [navigation, title, isReady])

  const isUnsupported = load.error instanceof UnsupportedArtifact
  if (load.isGone || isUnsupported) {
    return (
      <ErrorView
        iconSource={lotties.expired}
        lottieLoop={false}
        txTitle="copilot.artifact_load_failed_title"
        txDesc="copilot.artifact_load_failed_desc"
        desc={isUnsupported ? (load.error as Error).message : undefined}
      />
    )
  }
  if (load.isFailed) return <CouldNotLoad onRetry={load.refresh} />
  if (!artifact) {
    return (
      <View style={styles.screen}>
        <Loading />
      </View>
    )
  }

  const { content, kind, ownedId } = artifact
  const copy = async () => {
    await clipboard.copyText(content)
    showSnackBar({ txMessage: 'copilot.copySuccessfully' })
  }
  const openShare = async () => {
    if (!isShareable(artifact)) return
    const { conversationId, path } = artifact.file
    try {
      // Load the share status first: without it the sheet would show a shared file as not shared.
      const shareStatus = share ?? (await ArtifactServices.getArtifactFileShareStatus(conversationId, path))
      if (!navigation.isFocused()) return
      showBottomSheet('artifactShare', {
        props: { conversationId, path, title, shareStatus, onShareStatusChange: setShare },
      })
    } catch {
      showSnackBar({ txMessage: 'general.somethingWentWrong' })
    }
  }
  const remove = async (artifactId: string) => {
    try {
      await store.deleteArtifact(artifactId)
    } catch {
      showSnackBar({ txMessage: 'copilot.delete_artifact_error' })
      return
    }
    showSnackBar({ txMessage: 'copilot.delete_artifact_success' })
    // Do not go back if the user has already left the screen.
    if (navigation.isFocused()) navigation.goBack()
  }
  const askToRemove = () =>
    showAlertModal({
      variant: 'delete',
      title: translate('copilot.delete_artifact_title'),
      description: translate('copilot.delete_artifact_description'),
      leftBtnTitle: translate('general.cancel'),
      rightBtnTitle: translate('general.delete'),
      onPressRightBtn: () => ownedId && remove(ownedId),
    })

  const isDrawing = kind === 'svg'
  return (
    <View style={styles.screen} testID="artifact-viewer">
      <View style={captureHeight ? { height: captureHeight } : styles.screen}>
        <DocumentFrame
          ref={frame}
          html={artifact.html}
          title={title || translate('copilot.artifacts_menu_item')}
          hasScripts={!isDrawing}
          backgroundColor={isDrawing && isDark ? DARK_BACKGROUND : Colors.white_01}
          onLoad={() => {
            setDrawn(artifact)
            makeThumbnail()
          }}
          onMessage={hearAnswer}
        />
      </View>
      {/* A React component stays blank until its libraries run. */}
      {kind === 'react-file' && drawn !== artifact ? <Loading /> : null}
      <ArtifactActionsMenu
        box={menu}
        close={closeMenu}
        downloadExtensions={getDownloadExtensions(kind)}
        canShare={isShareable(artifact)}
        canDelete={Boolean(ownedId)}
        onCopy={copy}
        onDownload={download}
        onShare={openShare}
        onDelete={askToRemove}
      />
    </View>
  )
})

export default ArtifactViewerScreen

const Loading = () => (
  <View pointerEvents="none" style={styles.loading} testID="artifact-loading">
    <LottieView source={lotties.loading} style={styles.animation} />
  </View>
)

/** The header button that opens the menu. Passes its position, so that the menu opens below it. */
function MoreButton({ disabled, onOpen }: { disabled: boolean; onOpen: (box: Box) => void }) {
  const button = useRef<View>(null)
  const open = () => button.current?.measureInWindow((x, y, width, height) => onOpen({ x, y, width, height }))
  return (
    <Touchable
      ref={button}
      testID="artifact-more"
      accessibilityLabel={translate('general.more')}
      disabled={disabled}
      hitSlop={4}
      style={[styles.more, disabled && styles.faded]}
      onPress={open}
    >
      <MoreOptionIcon width={20} height={20} color={Colors.black_03} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  loading: { ...absoluteFill, alignItems: 'center', justifyContent: 'center' },
  animation: { width: responsiveWidth(100), height: responsiveWidth(100) },
  more: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: Spacing.S,
    marginBottom: Spacing.S,
  },
  faded: { opacity: 0.5 },
})
