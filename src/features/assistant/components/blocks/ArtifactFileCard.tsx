import type { ArtifactFileRef } from '../../model/segments'

/** A file that the assistant wrote. */
export const ArtifactFileCard = (_: { file: ArtifactFileRef }) => null
