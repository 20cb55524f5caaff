// What other features may use of the assistant's tools.
export { ArtifactFileCard } from './components/ArtifactFileCard'
export { McpOAuthWebViewModal } from './components/connectors/McpOAuthWebViewModal'
export { InlineArtifactPanel } from './components/InlineArtifactPanel'
