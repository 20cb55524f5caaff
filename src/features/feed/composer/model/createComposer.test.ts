import { UserServices } from '@/features/profiles'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { goBack, push } from '@/foundation/navigation/navigationService'
import { endSession } from '@/foundation/state/session'
import { setRootStore } from '@/foundation/state/useStores'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { pickFromCamera, pickFromFiles } from '@/overlays/attachments/pickAttachments'
import { UploadAttachmentStore } from '@/overlays/attachments/UploadAttachmentStore'
import type { GalleryItem } from '@/overlays/gallery/galleryItem'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { FeedItem } from '../../model/FeedItem'
import { FeedServices } from '../../services/FeedServices'
import type { DestinationGroup } from './CreateFeedState'
import { createComposer } from './createComposer'

jest.mock('@/foundation/navigation/navigationService')
jest.mock('@/overlays/attachments/pickAttachments', () => ({
  pickFromCamera: jest.fn(),
  pickFromFiles: jest.fn(),
}))
jest.mock('@/overlays/hosts/calls')
// Imported by the photo library, but not used in these tests.
jest.mock('expo-document-picker', () => ({}))
let posting: unknown
jest.mock('@/platform/background-task', () => ({
  runInBackground: (task: () => unknown) => {
    posting = task()
  },
}))

const backend = withLocalBackend()

async function start() {
  jest.clearAllMocks()
  const selfUserId = await backend.signIn('linh.nguyen')
  const profile = (await UserServices.getUserProfileById(selfUserId))!
  const tray = UploadAttachmentStore.create()
  setRootStore({ userStore: { selfUserId, profile }, uploadAttachmentStore: tray } as never)
  const composer = createComposer()
  composer.holdTray()
  return { composer, tray, wall: profile.userWallId }
}

const media = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    path: `p${index}`,
    mime: 'image/png',
  })) as GalleryItem[]
const documents = (sizes: number[]) => sizes.map((size, index) => ({ id: `d${index}`, path: 'd', size }))
const TOO_MANY = [{ txMessage: 'orvex.post.youCannotUploadOverTenFiles' }]
const MB10 = 10_485_760

test('a post takes up to 30 attachments of all kinds, but no document over 10 MB', async () => {
  const { composer, tray } = await start()
  jest.mocked(pickFromCamera).mockResolvedValue({ id: 'shot', path: 'shot' })
  composer.setStorageMedia(media(29))
  await composer.setCameraAttachment()
  await composer.setCameraAttachment()
  expect(tray.camera?.id).toBe('shot')
  expect(showSnackBar).not.toHaveBeenCalled()

  jest.mocked(pickFromFiles).mockResolvedValue(documents([1]))
  await composer.setStorageFileAttachment()
  expect(pickFromFiles).toHaveBeenCalledTimes(1)
  composer.setStorageMedia(media(30))
  await composer.setStorageFileAttachment()
  await composer.setCameraAttachment()
  expect(pickFromFiles).toHaveBeenCalledTimes(1)
  expect(jest.mocked(showSnackBar).mock.calls).toEqual([TOO_MANY, TOO_MANY, TOO_MANY])
  expect(tray.storageDoc).toHaveLength(0)

  composer.setStorageMedia(media(1))
  jest.mocked(pickFromFiles).mockResolvedValue(documents([MB10, MB10 + 1]))
  await composer.setStorageFileAttachment()
  expect(showSnackBar).toHaveBeenLastCalledWith({
    txMessage: 'general.oversizeFile',
    tOptions: { size: '10' },
  })
  expect(tray.storageDoc.map(({ id, mime }) => [id, mime])).toEqual([['d0', 'File']])
  composer.setStorageMediaAttachment()
  expect(push).toHaveBeenCalledWith('galleryMedia', expect.objectContaining({ type: 'All', limit: 28 }))
})

test('a camera picture that arrives after the composer has closed is dropped', async () => {
  const { composer, tray } = await start()
  const leave = composer.holdTray()
  jest.mocked(pickFromCamera).mockImplementation(async () => {
    leave()
    return { id: 'late', path: 'late' }
  })
  await composer.setCameraAttachment()
  expect(tray.camera).toBeNull()
})

test('results of an outdated mention search are dropped, also after a change of the group', async () => {
  const { composer } = await start()
  const names = () => composer.state.mentionUserList.map(({ displayName }) => displayName)
  await backend.fail({ path: '/users/v1/user/search', delay: 150, times: 1 })
  await Promise.all(['t', 'thảo vũ'].map(composer.setMentionUsers))
  expect(names()).toEqual(['Thảo Vũ'])
  await Promise.all(['t', undefined].map(composer.setMentionUsers))
  expect(names()).toEqual([])
  const search = composer.setMentionUsers('t')
  composer.setDestination(corner)
  await search
  expect(names()).toEqual([])
})

const outcome = () =>
  new Promise<{ groupId?: string; isSuccess: boolean; feed?: FeedItem }>((resolve) => {
    const subscription = MyEventEmitter.addListener('createFeedDone', (event) => {
      subscription.remove()
      resolve(event)
    })
  })
const corner: DestinationGroup = { id: 'g212', name: 'Design Corner', roleId: 'ADMIN', groupMail: 'a@b.c' }

test('a double press sends one post, and a failed post returns in the next composer', async () => {
  const { composer, wall } = await start()
  composer.setDestination(corner)
  composer.updateExpiration({ notifyViaMembers: true, startDate: '2031-05-20T10:00:00' })
  composer.setDestination({ ...corner, id: 'g204' })
  expect(composer.state.expiration).toEqual({ notifyViaMembers: false, startDate: '2031-05-20T10:00:00' })
  composer.setDestination(corner)
  composer.updateExpiration({ notifyViaMembers: true })

  const raw = ' See  {{u1001}} \n\nand https://docs.company.com/a #new '
  composer.setInputText({ raw, formatted: raw })
  const done = outcome()
  composer.onCreateFeed(['#new'])
  composer.onCreateFeed(['#new'])
  expect(goBack).toHaveBeenCalledTimes(1)
  const { groupId, isSuccess, feed } = await done
  expect({ groupId, isSuccess }).toEqual({ groupId: 'g212', isSuccess: true })
  expect(feed?.multilangContent.en).toMatchObject({
    message: 'See {{u1001}}\nand https://docs.company.com/a #new',
    hashtags: ['#new'],
    attachment: { link: { path: 'https://docs.company.com/a', filename: 'docs.company.com' } },
  })
  expect(await backend.requests('/features/v2/social/feed/post')).toHaveLength(1)

  // Without a destination, the post goes to the user's own wall. A failed request is reported as failed, even
  // if another group has a post with the same text.
  const greet = () => {
    const next = createComposer()
    next.setInputText({ raw: 'Hi', formatted: 'Hi' })
    const greeted = outcome()
    next.onCreateFeed([])
    return greeted
  }
  expect(await greet()).toMatchObject({ groupId: wall, isSuccess: true })
  await FeedServices.createFeed({ content: 'Hi', groupId: corner.id, langCode: 'en', hashtag: [] })
  await backend.fail({ path: '/features/v2/social/feed/post', kind: 500 })
  expect(await greet()).toEqual({ groupId: wall, isSuccess: false, feed: undefined })

  // The next composer restores the unsent post, unless it is opened for another group.
  const [other, again, third] = Array.from({ length: 3 }, createComposer)
  expect([other.resume(corner.id), again.resume(), third.resume()].map(Boolean)).toEqual([false, true, false])
  expect(again.state.inputText.raw).toBe('Hi')
})

test('after a sign-out, posts return without their files, and those without text not at all', async () => {
  const { composer } = await start()
  composer.setInputText({ raw: 'Older', formatted: 'Older' })
  const photo = createComposer()
  photo.setDestination(corner)
  for (const each of [composer, photo]) {
    each.setStorageMedia(media(1))
    each.keepContent()
  }
  endSession()
  const next = createComposer()
  expect([next.resume(corner.id), next.resume(), next.resume()].map(Boolean)).toEqual([false, true, false])
  expect(next.state).toMatchObject({ inputText: { raw: 'Older' }, storageMedia: [] })
})

test('a post is not sent if another user signs in during its upload', async () => {
  const { composer, tray } = await start()
  tray.setStorageDoc(documents([1]))
  composer.setInputText({ raw: 'Mine', formatted: 'Mine' })
  const sent = (await backend.requests('/features/v2/social/feed/post')).length
  const heard = jest.fn()
  const subscription = MyEventEmitter.addListener('createFeedDone', heard)
  const upload = jest.spyOn(UtilServices, 'uploadAttachment').mockImplementation(async () => {
    setRootStore({ userStore: { selfUserId: 'next' } } as never)
    return []
  })
  composer.onCreateFeed([])
  while (!upload.mock.calls.length) await new Promise((resolve) => setTimeout(resolve))
  await posting
  expect(await backend.requests('/features/v2/social/feed/post')).toHaveLength(sent)
  expect(heard).not.toHaveBeenCalled()
  // The unsent text is kept, but only for its author.
  expect(createComposer().resume()).toBeUndefined()
  subscription.remove()
})
