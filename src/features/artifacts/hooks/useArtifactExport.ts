import { type RefObject, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { sleep } from '@/foundation/helpers/sleep'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { DocumentFrameHandle } from '@/platform/document-frame'
import { files } from '@/platform/files'
import { ArtifactServices } from '../services/ArtifactServices'
import { computeSvgExportHeight, getExportName } from '../services/artifactExport'
import { createProbe } from '../services/createProbe'
import { CANVAS_PROBE, HEIGHT_PROBE } from '../services/documents/probes'
import type { ArtifactViewerParams, LoadedArtifact } from '../services/loadArtifact'

const PNG = 'data:image/png;base64,'
/** Maximum height of a picture, in screens. On phones a higher one would be blank or crash the app. */
const PICTURE_SCREENS = 3
/** Time for the page to lay itself out at its full height. */
const SETTLE_MS = 300

/** Saves an artifact in its own format or as a picture, and offers the file to other apps. */
export function useArtifactExport(
  params: ArtifactViewerParams,
  artifact: LoadedArtifact | undefined,
  frame: RefObject<DocumentFrameHandle | null>,
) {
  const window = useWindowDimensions()
  const [captureHeight, setCaptureHeight] = useState<number>()
  const [probe] = useState(() => createProbe((script) => frame.current?.run(script)))

  const fullHeight = async ({ kind, content }: LoadedArtifact) =>
    kind === 'svg'
      ? computeSvgExportHeight(content, window)
      : Number.parseInt(await probe.ask(HEIGHT_PROBE), 10) || window.height

  const takeFullPicture = async (shown: LoadedArtifact) => {
    const whole = await fullHeight(shown)
    const height = Math.min(PICTURE_SCREENS * window.height, whole)
    if (whole > height) showSnackBar({ txMessage: 'copilot.picture_cut' })
    try {
      if (height > window.height) {
        setCaptureHeight(height)
        await sleep(SETTLE_MS)
      }
      if (!frame.current) throw new Error('The page is gone')
      return await frame.current.takePicture()
    } finally {
      setCaptureHeight(undefined)
    }
  }

  const savePicture = async (shown: LoadedArtifact, name: string) => {
    if (shown.kind === 'chart') {
      const picture = await probe.ask(CANVAS_PROBE)
      if (!picture.startsWith(PNG)) throw new Error('Failed to extract chart canvas')
      const path = await ArtifactServices.saveBinaryFile(picture.slice(PNG.length), name)
      return ArtifactServices.shareFile(path, 'image/png')
    }
    const path = await takeFullPicture(shown)
    return ArtifactServices.downloadAndShareFile(path, name, 'image/png').finally(() => files.remove(path))
  }

  const download = async (extension: string) => {
    if (!artifact) return
    try {
      const name = getExportName(params, extension)
      if (extension === 'png') await savePicture(artifact, name)
      else {
        const path = await ArtifactServices.saveTextFile(artifact.content, name)
        await ArtifactServices.shareFile(path, 'text/plain')
      }
    } catch {
      showSnackBar({ txMessage: 'copilot.download_failed' })
    }
  }
  return { download, captureHeight, hearAnswer: probe.answer }
}
