export { ArtifactFileCard } from './ArtifactFileCard'
export { InlineArtifactPanel } from './InlineArtifactPanel'
