/*
 * Takes files for a conversation, reports how far their indexing is, and hands out temporary
 * addresses for viewing them. The bytes lie in the shared upload store, while the attachment
 * records lie in the assistant's state and point to them by uploadId. Nothing is really indexed or
 * transcribed: the status follows from the file's age, and the heard text is a question from the
 * topics.
 */
import { randomUUID } from 'node:crypto'
import { type Backend, data, type Routes, refuse } from '../../backend'
import { partsOf, store } from '../../routes/upload'
import type { Lang } from '../../seed/languages'
import { inLang, TOPIC_NAMES, topics } from './answers/topics'
import { API } from './api'
import type { Attachment } from './records'
import { assistantOf, conversationOf } from './state'

const INDEXING_MS = 3500
const ADDRESS_LIVES_MS = 10 * 60_000
/** A smaller recording contains no speech. */
const SILENCE_BYTES = 1000

/** Indexing status of a file. Pictures are not indexed. Files with "broken" in their name fail. */
function indexOf({ mimeType, name, uploadedAt }: Attachment) {
  // The status is computed anew on each request, so no timer is needed. A PDF has no status for
  // the first half second, is PROCESSING until 3.5 seconds have passed and READY from then on.
  const age = Date.now() - uploadedAt
  if (mimeType.startsWith('image/') || age < 500) return []
  if (age < INDEXING_MS) return [{ status: 'PROCESSING' }]
  return [{ status: /broken/i.test(name) ? 'ERROR' : 'READY' }]
}

function viewUrl({ uploadId, media, name }: Attachment, backend: Backend) {
  const { uploads } = backend.state
  const file = uploads.get(uploadId ?? '')
  // An attachment whose upload is not in the store is shown by its media path, or else by a
  // default document.
  if (!file) return assistantOf(backend).media(media ?? 'documents/release-notes.txt')
  const id = randomUUID()
  // The same file is entered under a second, random id. When the time is over only this entry is
  // deleted, so the attachment keeps its file and can get a new address.
  uploads.set(id, file)
  setTimeout(() => uploads.delete(id), ADDRESS_LIVES_MS).unref()
  return assistantOf(backend).media(`uploads/${id}/${encodeURIComponent(name)}`)
}

export const attachmentRoutes: Routes = (app, backend) => {
  app.post(`${API}/conversations/:id/attachments/upload`, async (c) => {
    const conversation = conversationOf(backend, c.get('user'), c.req.param('id'))
    const [file] = await partsOf(c, 'file')
    if (!conversation) return refuse(c, 404, 'No such conversation')
    if (!file) return refuse(c, 400, 'No part "file"')
    const stored = await store(file, backend)
    // Both times below come from this one value and therefore agree.
    const now = Date.now()
    const attachment: Attachment = {
      id: backend.state.newId('attachment'),
      conversationId: conversation.id,
      name: stored.name,
      mimeType: file.type || 'application/octet-stream',
      size: stored.bytes.length,
      uploadId: stored.id,
      sentAt: new Date(now).toISOString(),
      uploadedAt: now,
    }
    assistantOf(backend).attachments.set(attachment.id, attachment)
    return data(c, { id: attachment.id })
  })
  app.get(`${API}/attachments/:id`, (c) => {
    const attachment = assistantOf(backend).attachments.get(c.req.param('id'))
    return attachment
      ? data(c, { id: attachment.id, ragIndexing: indexOf(attachment) })
      : refuse(c, 404, 'No such file')
  })
  app.get(`${API}/attachments/:id/view-url`, (c) => {
    const attachment = assistantOf(backend).attachments.get(c.req.param('id'))
    return attachment
      ? data(c, {
          viewUrl: viewUrl(attachment, backend),
          originalFileName: encodeURIComponent(attachment.name),
        })
      : refuse(c, 404, 'No such file')
  })

  // Shared by all users of this backend. Each recording that is long enough moves on to the next
  // topic, and after the last one the first follows again.
  let heard = 0
  app.post(`${API}/transcription`, async (c) => {
    const [file] = await partsOf(c, 'file')
    if (!file) return refuse(c, 400, 'No part "file"')
    if (file.size < SILENCE_BYTES) return data(c, { text: '' })
    const { appLang = 'en' } = backend.state.settings.get(c.get('user').userId) ?? {}
    // The setting separates the region with an underscore, while the keys of the texts use a
    // capital: "zh_tw" becomes "zhTw".
    const lang = appLang.replace(/_(\w)/, (_, letter: string) => letter.toUpperCase()) as Lang
    const topic = topics[TOPIC_NAMES[heard % TOPIC_NAMES.length] ?? 'leave']
    heard += 1
    return data(c, { text: inLang(topic.questions[0] ?? {}, lang) })
  })
}
