import {
  get,
  getBody,
  inner,
  innerPage,
  type Page,
  post,
  postAgain,
  remove,
} from '@/foundation/http/assistant/calls'
import { at } from '@/foundation/http/assistant/paths'
import { createForm } from '@/foundation/http/createForm'
import type { LocalFile } from '@/platform/files'
import type {
  ArtifactContent,
  ArtifactFileVersion,
  ArtifactShare,
  ArtifactShareBody,
  ArtifactSummary,
} from '../model/records'

const files = (conversationId: string, ...more: string[]) =>
  at('conversations', conversationId, 'artifact-files', ...more)

/** Requests for the assistant's artifacts and for the artifact files of a conversation. */
export const ArtifactApi = {
  getArtifacts: (page = 1, size = 20) =>
    innerPage(get<Page<ArtifactSummary>>(at('artifacts'), { page, size })),
  deleteArtifact: async (artifactId: string) => remove(at('artifacts', artifactId)),
  getArtifactContent: async (artifactId: string) =>
    inner(get<ArtifactContent>(at('artifacts', artifactId, 'content'))),
  uploadArtifactThumbnail: async (artifactId: string, file: LocalFile) =>
    post(at('artifacts', artifactId, 'thumbnail'), await createForm([['file', file]])),
  getArtifactFileContent: async (conversationId: string, path: string) =>
    getBody(files(conversationId), { path }),
  getArtifactFileShareStatus: async (conversationId: string, path: string) =>
    inner(get<ArtifactShare>(files(conversationId, 'share'), { path })),
  shareArtifactFile: async (conversationId: string, body: ArtifactShareBody) =>
    inner(postAgain<ArtifactShare>(files(conversationId, 'share'), body)),
  getArtifactFileVersions: async (conversationId: string, path: string) =>
    inner(get<ArtifactFileVersion[]>(files(conversationId, 'versions'), { path })),
}
