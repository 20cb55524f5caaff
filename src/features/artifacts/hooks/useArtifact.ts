import { useEffect, useState } from 'react'
import { useTheme } from '@/design-system/theme/styles'
import type { ArtifactShare } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'
import { type ArtifactViewerParams, type LoadedArtifact, loadArtifact } from '../services/loadArtifact'

type Loading = { artifact?: LoadedArtifact; error?: unknown }

/** The artifact that a screen was opened with. Neither of the two while it is on its way. */
export function useArtifact(params: ArtifactViewerParams) {
  const { primary } = useTheme()
  const [state, setState] = useState<Loading>({})
  useEffect(() => {
    let isCurrent = true
    const settle = (next: Loading) => isCurrent && setState(next)
    setState({})
    loadArtifact(params, primary).then(
      (artifact) => settle({ artifact }),
      (error) => settle({ error }),
    )
    return () => {
      isCurrent = false
    }
  }, [params, primary])
  return state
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
