import { ArtifactApi } from '../api/ArtifactApi'
import { savedFiles } from './savedFiles'

/** Requests for artifacts, and functions for saved files. Callers have to handle failed requests. */
export const ArtifactServices = { ...ArtifactApi, ...savedFiles }
