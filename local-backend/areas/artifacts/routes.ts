import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import { type AppEnv, bodyOf, data, type Routes, refuse } from '../../backend'
import { decoded } from '../../decoded'
import { partsOf, store } from '../../routes/upload'
import { API, sendPage } from '../assistant/api'
import { assistantOf, conversationOf, homeOf } from '../assistant/state'
import type { Share, StoredArtifact } from './records'

export const artifactsRoutes: Routes = (app, backend) => {
  type Call = Context<AppEnv>
  const artifactOf = (c: Call) =>
    homeOf(backend, c.get('user')).artifacts.find(({ id }) => id === c.req.param('id'))

  app.get(`${API}/artifacts`, (c) =>
    sendPage(
      c,
      homeOf(backend, c.get('user')).artifacts,
      ({ id, title, kind, artifactType, thumbnailUrl, updatedAt }: StoredArtifact) => ({
        id,
        title,
        kind,
        artifactType,
        thumbnailUrl,
        updatedAt,
      }),
    ),
  )
  app.get(`${API}/artifacts/:id/content`, (c) => {
    const artifact = artifactOf(c)
    if (!artifact) return refuse(c, 404, 'No such artifact')
    const { artifactType, variant, content, thumbnailUrl, path, conversationId } = artifact
    return data(c, { artifactType, variant, content, thumbnailUrl, path, conversationId })
  })
  app.post(`${API}/artifacts/:id/thumbnail`, async (c) => {
    const artifact = artifactOf(c)
    const [file] = await partsOf(c, 'file')
    if (!artifact) return refuse(c, 404, 'No such artifact')
    if (!file) return refuse(c, 400, 'No part "file"')
    artifact.thumbnailUrl = (await store(file, backend)).url
    return data(c, { thumbnailUrl: artifact.thumbnailUrl })
  })
  app.delete(`${API}/artifacts/:id`, (c) => {
    const artifact = artifactOf(c)
    if (!artifact) return refuse(c, 404, 'No such artifact')
    const home = homeOf(backend, c.get('user'))
    home.artifacts = home.artifacts.filter((each) => each !== artifact)
    const { path, conversationId } = artifact
    // If the assistant has written a file twice, two artifacts show it.
    if (
      path &&
      !home.artifacts.some((each) => each.path === path && each.conversationId === conversationId)
    ) {
      assistantOf(backend).shares.delete(shareOf(conversationId, path)?.shareId ?? '')
      conversationOf(backend, c.get('user'), conversationId)?.files.delete(path)
    }
    return data(c, { id: artifact.id })
  })

  const versionsOf = (c: Call, path: string) =>
    conversationOf(backend, c.get('user'), c.req.param('id'))?.files.get(path)
  const files = `${API}/conversations/:id/artifact-files`

  app.get(files, (c) => {
    const latest = versionsOf(c, c.req.query('path') ?? '')?.at(-1)
    return latest ? c.text(latest.content) : refuse(c, 404, 'No such file')
  })
  app.get(`${files}/versions`, (c) => {
    const versions = versionsOf(c, c.req.query('path') ?? '')
    if (!versions) return refuse(c, 404, 'No such file')
    return data(c, versions.map(({ id, version, createdAt }) => ({ id, version, createdAt })).reverse())
  })

  const shareOf = (conversationId: string | undefined, path: string) =>
    [...assistantOf(backend).shares.values()].find(
      (share) => share.conversationId === conversationId && share.path === path,
    )
  const showShare = (share: Share | undefined) =>
    share
      ? {
          shareId: share.shareId,
          link: `/artifacts/${share.shareId}/${encodeURIComponent(share.path.split('/').pop() ?? '')}`,
          visibility: share.visibility,
          version: share.version,
          grantees: share.grantees,
        }
      : { shareId: null, link: null, visibility: null, version: null }

  app.get(`${files}/share`, (c) => {
    const path = c.req.query('path') ?? ''
    if (!versionsOf(c, path)) return refuse(c, 404, 'No such file')
    return data(c, showShare(shareOf(c.req.param('id'), path)))
  })
  app.post(`${files}/share`, async (c) => {
    const { path = '', visibility, version = null, grantees } = await bodyOf<Share>(c)
    const conversationId = c.req.param('id')
    if (!versionsOf(c, path)) return refuse(c, 404, 'No such file')
    const held = shareOf(conversationId, path)
    if (!visibility) {
      assistantOf(backend).shares.delete(held?.shareId ?? '')
      return data(c, showShare(undefined))
    }
    const share: Share = {
      shareId: held?.shareId ?? randomUUID(),
      ownerDomain: c.get('user').domain,
      conversationId,
      path,
      visibility,
      version,
      // A request without `grantees` keeps the current ones.
      grantees: grantees ?? held?.grantees ?? [],
    }
    assistantOf(backend).shares.set(share.shareId, share)
    return data(c, showShare(share))
  })

  /** The file behind a share link. */
  app.get(`${API}/artifacts/:shareId/:name`, (c) => {
    const share = assistantOf(backend).shares.get(c.req.param('shareId'))
    const { domain } = c.get('user')
    const mayOpen =
      share && (share.visibility === 'ORG' || share.ownerDomain === domain || share.grantees.includes(domain))
    const owner = backend.state.byDomain.get(share?.ownerDomain ?? '')
    if (!share || !owner || !mayOpen) return refuse(c, 404, 'Nothing is shared here with you')
    const versions = conversationOf(backend, owner, share.conversationId)?.files.get(share.path) ?? []
    const file = versions.find(({ version }) => version === share.version) ?? versions.at(-1)
    if (!file) return refuse(c, 404, 'The file is gone')
    const artifact = homeOf(backend, owner).artifacts.find(
      ({ path, conversationId }) => path === share.path && conversationId === share.conversationId,
    )
    if (artifact) {
      const { artifactType, variant } = artifact
      return data(c, { content: file.content, artifactType, variant })
    }
    const name = decoded(c.req.param('name')).replace(/["\r\n]/g, '')
    return c.text(file.content, 200, {
      'content-disposition': `attachment; filename="${encodeURIComponent(name)}"`,
    })
  })
}
