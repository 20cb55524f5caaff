import { ArtifactApi } from '../api/ArtifactApi'
import { savedFiles } from './savedFiles'

/** Requests for artifacts and saved files. Errors are not caught here: callers have to handle them. */
export const ArtifactServices = { ...ArtifactApi, ...savedFiles }
