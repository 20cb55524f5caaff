import type { StreamedArtifact } from '../../model/segments'

/** An artifact where it stands in the answer, also while it is being written. */
export const InlineArtifactPanel = (_: { artifact: StreamedArtifact }) => null
