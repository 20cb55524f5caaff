import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import { type Backend, data, type Routes, refuse } from '../backend'
import { decoded } from '../decoded'
import { pictureSize } from '../picture-size'

/** Stores an uploaded file and returns its URL. */
export async function store(file: File, { state, mediaOrigin }: Backend) {
  const id = randomUUID()
  const name = decoded(file.name).split(/[/\\]/).pop() || 'file'
  const bytes = new Uint8Array(await file.arrayBuffer())
  state.uploads.set(id, { bytes, name })
  return { id, name, url: `${mediaOrigin}/media/uploads/${id}/${encodeURIComponent(name)}`, bytes }
}

export const partsOf = async (c: Context, name: string) => {
  const form = await c.req.formData().catch(() => undefined)
  return (form?.getAll(name) ?? []).filter((part): part is File => typeof part !== 'string')
}

export const uploadRoutes: Routes = (app, backend) => {
  const storePictures = async (parts: File[]) =>
    Promise.all(
      parts.map(async (part) => {
        const { url, bytes } = await store(part, backend)
        return { thumbnail: url, big: url, ...pictureSize(bytes), size: bytes.length }
      }),
    )

  app.post('/features/v1/upload/upload-images', async (c) => {
    const parts = await partsOf(c, 'images')
    return parts.length ? data(c, await storePictures(parts)) : refuse(c, 400, 'No part "images"')
  })

  app.post('/features/v1/upload/upload-files', async (c) => {
    const parts = await partsOf(c, 'files')
    if (!parts.length) return refuse(c, 400, 'No part "files"')
    return data(c, await Promise.all(parts.map(async (part) => (await store(part, backend)).url)))
  })

  app.post('/features/v1/upload/upload-images-avatarCover', async (c) => {
    const form = await c.req.formData().catch(() => undefined)
    const picture = form?.get('images')
    const kind = form?.get('type')
    if (!picture || typeof picture === 'string' || (kind !== 'Avatar' && kind !== 'Cover')) {
      return refuse(c, 400, 'Send one part "images" and the type "Avatar" or "Cover"')
    }
    const stored = await storePictures([picture])
    c.get('user')[kind === 'Avatar' ? 'avatar' : 'coverPhoto'] = stored[0]?.big ?? null
    return data(c, stored)
  })
}
