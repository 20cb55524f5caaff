import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { wordsOf } from '@/foundation/helpers/richText'
import { commonQueryKeys } from '@/foundation/query/keys/commonQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { TextKey } from '@/i18n/textKeys'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import { txWhyNotUploaded } from '@/overlays/attachments/txWhyNotUploaded'
import { sendAttachments } from '@/overlays/attachments/uploadTray'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'
import { showSnackBar } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { LinkPreviewAnswer } from '../../api/serverRecords'
import type { FeedItem } from '../../model/FeedItem'
import { type CreateFeedInput, FeedServices } from '../../services/FeedServices'
import { hostOf } from '../model/links'

/** The content of a post at the time when the author pressed Post. */
export type CreateFeedParams = Omit<CreateFeedInput, 'attachment'> & {
  userId: string
  cameraImage?: AttachmentRecord
  storageMedia: GalleryItem[]
  fileAttachments: AttachmentRecord[]
  /** The link whose preview is attached to the post. */
  link?: string
}

function linkAttachment(url: string) {
  const host = hostOf(url)
  const known = queryClient.getQueryData<LinkPreviewAnswer>(commonQueryKeys.parseLink(url).queryKey)
  const {
    linkId,
    thumbnail,
    title,
    description,
    url: address,
  } = known ??
  ({
    url,
    title: host,
    description: host,
  } as Partial<LinkPreviewAnswer>)
  return { type: 'link', id: linkId, data: { thumbnail, title, url: address, description } }
}

const NEWEST = 5

/** The ids of the posts sent so far. Photos without text look alike, so `findArrived` must skip these. */
const sent = new Set<string>()

/**
 * Looks for the post on the server: it may have been created although the response was lost. The author must
 * not send it twice.
 */
async function findArrived({ userId, groupId, content, langCode }: CreateFeedParams, sentAt: number) {
  const language = LanguageHelper.decodeLang(langCode) as AppLanguageCode
  const words = wordsOf(content)
  const { listFeed } = await FeedServices.getFeeds(0, NEWEST, language)
  return listFeed.find(
    ({ id, author, group, createdAt, multilangContent }) =>
      !sent.has(id) &&
      author.userId === userId &&
      group.id === groupId &&
      wordsOf(multilangContent[language]?.message) === words &&
      isSentSince(createdAt, sentAt),
  )
}

/**
 * When each post that seems unsent was first sent. The server may create a post after `findArrived` has
 * looked for it, so the next attempt looks again.
 */
const firstTries = new Map<string, number>()
const keyOf = ({ userId, groupId, content, link, ...post }: CreateFeedParams) => {
  const files = [post.cameraImage, ...post.storageMedia, ...post.fileAttachments]
  const { startDate, expirationDate, contact } = post
  const ids = files.map((file) => file?.id)
  return JSON.stringify([userId, groupId, content, link, startDate, expirationDate, contact, ids])
}

/**
 * Uploads the attachments, then creates the post. App events report the progress and the result. If the post
 * could not be sent, `onUnsent` is called before the result is reported.
 */
export async function backgroundFeedCreation(params?: CreateFeedParams, onUnsent?: () => void) {
  if (!params) return
  const { userId, cameraImage, storageMedia, fileAttachments, link, ...post } = params
  const { groupId } = post
  // If another user has signed in meanwhile, the post must not be sent in their name or appear in their news.
  const isStillSignedIn = () => currentRootStore().userStore.selfUserId === userId
  const key = keyOf(params)
  const end = (txMessage: TextKey, feed?: FeedItem) => {
    if (feed) {
      sent.add(feed.id)
      firstTries.delete(key)
    } else onUnsent?.()
    if (!isStillSignedIn()) return
    MyEventEmitter.emit('createFeedDone', { groupId, isSuccess: Boolean(feed), feed })
    runAfterInteractions(() => showSnackBar({ txMessage }))
  }

  // The user may have signed out while this task waited for another post.
  if (!isStillSignedIn()) return onUnsent?.()
  MyEventEmitter.emit('creatingFeed', { groupId })
  const triedAt = firstTries.get(key)
  const arrived = triedAt && (await findArrived(params, triedAt))
  if (arrived) return end('orvex.post.createFeedSuccess', arrived)
  let attachment: CreateFeedInput['attachment']
  try {
    attachment = await sendAttachments({
      camera: cameraImage ?? null,
      storageMedia,
      storageDoc: fileAttachments,
    })
  } catch (error) {
    return end(txWhyNotUploaded(error))
  }
  if (link) attachment.push(linkAttachment(link))
  if (!isStillSignedIn()) return onUnsent?.()
  const sentAt = Date.now()
  firstTries.set(key, triedAt ?? sentAt)
  const feed = (await FeedServices.createFeed({ ...post, attachment })) ?? (await findArrived(params, sentAt))
  end(feed ? 'orvex.post.createFeedSuccess' : 'orvex.post.postFailMessage', feed)
}
