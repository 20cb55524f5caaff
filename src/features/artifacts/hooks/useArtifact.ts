import { useEffect, useState } from 'react'
import { useTheme } from '@/design-system/theme/styles'
import { GoneError } from '@/foundation/http/isMissing'
import { Load } from '@/foundation/state/Load'
import type { ArtifactShare } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'
import { type ArtifactViewerParams, type LoadedArtifact, loadArtifact } from '../services/loadArtifact'

/** Access denied or not found: a retry would not help. */
const isClosed = (error: any) => [403, 404].includes(error?.response?.status)

/** Loads the artifact that the route parameters refer to. Must be called in an observer component. */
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

/** Only artifacts that are stored as files can be shared, and SVG drawings cannot. */
export const isShareable = (
  artifact: LoadedArtifact | undefined,
): artifact is LoadedArtifact & { file: NonNullable<LoadedArtifact['file']> } =>
  Boolean(artifact?.file && artifact.kind !== 'svg')

/** With whom the artifact is shared. Undefined until that has loaded. */
export function useShareStatus(artifact: LoadedArtifact | undefined) {
  const [share, setShare] = useState<ArtifactShare>()
  useEffect(() => {
    setShare(undefined)
    if (!isShareable(artifact)) return
    let isCurrent = true
    ArtifactServices.getArtifactFileShareStatus(artifact.file.conversationId, artifact.file.path).then(
      // A status that the user has changed meanwhile is newer than this response.
      (status) => isCurrent && setShare((known) => known ?? status),
      () => undefined,
    )
    return () => {
      isCurrent = false
    }
  }, [artifact])
  return [share, setShare] as const
}
