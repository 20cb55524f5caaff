import { useEffect, useState } from 'react'
import { useTheme } from '@/design-system/theme/styles'
import type { ArtifactRenderKind } from '../services/documents/artifactTypes'
import { buildArtifactHtml } from '../services/documents/buildArtifactHtml'

/** The HTML document of an artifact. Returns the previous document until the next one is built. */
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
