import { useRef, useState } from 'react'
import { useColorScheme, View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { openLink } from '@/foundation/navigation/openLink'
import { DocumentFrame, type DocumentFrameHandle } from '@/platform/document-frame'
import { useArtifactHtml } from '../hooks/useArtifactHtml'
import { useThrottledContent } from '../hooks/useThrottledContent'
import type { StreamedArtifact } from '../model/records'
import { DARK_BACKGROUND } from '../services/documents/artifactStyles'
import { type ArtifactRenderKind, getArtifactRenderKind } from '../services/documents/artifactTypes'
import { HEIGHT_REPORTER } from '../services/documents/probes'
import { drawingHeight, reportedHeight, START_HEIGHT } from './panelHeight'

type Props = { artifact: StreamedArtifact }

/** An artifact inside the assistant's answer, also while it is still being streamed. */
export function InlineArtifactPanel({ artifact }: Props) {
  const kind = getArtifactRenderKind(artifact.artifactType, artifact.variant)
  return kind && kind !== 'react-file' ? (
    <Panel artifact={artifact} kind={kind} />
  ) : (
    <BaseText
      variant="body1"
      textColor={AppTheme.neutral_7}
    >{`Unsupported artifact type: ${artifact.artifactType}`}</BaseText>
  )
}

/** Caches the heights, so that an answer does not jump when it is scrolled back into view. */
const heights = new WeakMap<StreamedArtifact, number>()

function Panel({ artifact, kind }: Props & { kind: ArtifactRenderKind }) {
  const isDone = Boolean(artifact.done)
  const isDrawing = kind === 'svg'
  const frame = useRef<DocumentFrameHandle>(null)
  const [width, setWidth] = useState(0)
  const [reported, setReported] = useState(heights.get(artifact) ?? START_HEIGHT)
  const isDark = useColorScheme() === 'dark'
  const html = useArtifactHtml(kind, useThrottledContent(artifact.content, isDone))

  const hear = (message: string) => {
    const height = reportedHeight(message)
    if (!height) return
    heights.set(artifact, height)
    setReported(height)
  }
  const height = (isDrawing && drawingHeight(artifact.content, width)) || reported
  return (
    <View
      testID="artifact-panel"
      style={[styles.frame, { height }, !isDone && styles.growing]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {html ? (
        <DocumentFrame
          ref={frame}
          html={html}
          title={translate('copilot.artifacts_menu_item')}
          hasScripts={!isDrawing}
          canScroll={false}
          backgroundColor={isDrawing && isDark ? DARK_BACKGROUND : undefined}
          onLoad={isDrawing ? undefined : () => frame.current?.run(HEIGHT_REPORTER)}
          onMessage={hear}
          onLink={openLink}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%', marginVertical: Spacing.XS, borderRadius: Radius.S, overflow: 'hidden' },
  growing: { opacity: 0.7 },
})
