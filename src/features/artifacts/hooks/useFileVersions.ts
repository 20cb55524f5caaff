import { useState } from 'react'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { ArtifactFileVersion } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'

/** The versions of an artifact file. Undefined until `load` was called and has succeeded. */
export function useFileVersions(conversationId: string, path: string) {
  const [versions, setVersions] = useState<ArtifactFileVersion[]>()
  const [load, isLoading] = useOneCall(async () => {
    if (versions) return
    try {
      setVersions(await ArtifactServices.getArtifactFileVersions(conversationId, path))
    } catch {
      showSnackBar({ txMessage: 'general.somethingWentWrong' })
    }
  })
  return { versions, load, isLoading }
}
