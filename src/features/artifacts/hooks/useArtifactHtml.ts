import { useEffect, useState } from 'react'
import { useTheme } from '@/design-system/theme/styles'
import type { ArtifactRenderKind } from '../services/documents/artifactTypes'
import { buildArtifactHtml } from '../services/documents/buildArtifactHtml'

/** The document of an artifact; the last one until the next is built. */
export function useArtifactHtml(kind: ArtifactRenderKind, content: string) {
  const { primary } = useTheme()
  const [html, setHtml] = useState<string>()
  useEffect(() => {
    let isCurrent = true
    buildArtifactHtml(kind, content, primary).then(
      (built) => isCurrent && setHtml(built),
      () => undefined,
    )
    return () => {
      isCurrent = false
    }
  }, [kind, content, primary])
  return html
}
