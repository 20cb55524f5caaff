import { ArtifactApi } from '../api/ArtifactApi'
import { savedFiles } from './savedFiles'

/** What the assistant has built, and the files that it wrote. It catches nothing: callers decide what people see. */
export const ArtifactServices = { ...ArtifactApi, ...savedFiles }
