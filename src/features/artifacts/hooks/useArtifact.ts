import { useEffect, useState } from 'react'
import { useTheme } from '@/design-system/theme/styles'
import { GoneError } from '@/foundation/http/isMissing'
import { Load } from '@/foundation/state/Load'
import type { ArtifactShare } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'
import { type ArtifactViewerParams, type LoadedArtifact, loadArtifact } from '../services/loadArtifact'

/** Refused or unknown: nobody who has the line back will see it either. */
const isClosed = (error: any) => [403, 404].includes(error?.response?.status)

/** The artifact that a screen was opened with, and what has become of it. For observers. */
export function useArtifact(params: ArtifactViewerParams) {
  const { primary } = useTheme()
  const [load] = useState(() => new Load())
  const [artifact, setArtifact] = useState<LoadedArtifact>()
  useEffect(() => {
    const find = () =>
      loadArtifact(params, primary).catch((error) => {
        throw isClosed(error) ? new GoneError() : error
      })
    void load.ask(find, setArtifact)
    return () => {
      load.forget()
      setArtifact(undefined)
    }
  }, [load, params, primary])
  return { artifact, load }
}

/** Only pages and programs are shared, and only those that lie in a file. */
export const isShareable = (
  artifact: LoadedArtifact | undefined,
): artifact is LoadedArtifact & { file: NonNullable<LoadedArtifact['file']> } =>
  Boolean(artifact?.file && artifact.kind !== 'svg')

/** Who the artifact is shared with, as far as that is known. */
export function useShareStatus(artifact: LoadedArtifact | undefined) {
  const [share, setShare] = useState<ArtifactShare>()
  useEffect(() => {
    setShare(undefined)
    if (!isShareable(artifact)) return
    let isCurrent = true
    ArtifactServices.getArtifactFileShareStatus(artifact.file.conversationId, artifact.file.path).then(
      // What has been changed meanwhile is newer.
      (status) => isCurrent && setShare((known) => known ?? status),
      () => undefined,
    )
    return () => {
      isCurrent = false
    }
  }, [artifact])
  return [share, setShare] as const
}
