import { getSnapshot } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { goBack } from '@/foundation/navigation/navigationService'
import { currentSession } from '@/foundation/state/session'
import { currentRootStore } from '@/foundation/state/useStores'
import { i18n } from '@/i18n/i18n'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { runInBackground } from '@/platform/background-task'
import { runAfterInteractions } from '@/platform/interactions'
import type { MentionedUsers } from '../../mentions/mentionText'
import type { CreateFeedState } from '../model/CreateFeedState'
import { keepUnsentPost } from '../model/unsentPosts'
import { backgroundFeedCreation, type CreateFeedParams } from './backgroundFeedCreation'

/** Trims the text and reduces each run of whitespace in it to one space or line break. */
export const tidyText = (text: string) =>
  text.trim().replace(/\s+/g, (blanks) => (blanks.includes('\n') ? '\n' : blanks[0]))

/** Closes the composer at once and sends the post in the background. */
export function publishPost(state: CreateFeedState, hashtag: string[], mentioned: MentionedUsers) {
  const { userStore, uploadAttachmentStore } = currentRootStore()
  const { profile } = userStore
  if (!profile) return
  const { destination, expiration, parseLinks, parseLinkIndex = -1, currentContact } = state
  const { camera, storageDoc } = getSnapshot(uploadAttachmentStore)
  const params: CreateFeedParams = {
    content: tidyText(state.inputText.raw),
    groupId: destination.data.id || profile.userWallId || '',
    hashtag,
    langCode: LanguageHelper.encodeLang(i18n.language),
    userId: profile.userId,
    contact: currentContact,
    startDate: expiration.startDate,
    expirationDate: expiration.endDate,
    isNotifyGroupMail: Boolean(state.groupMail) && expiration.notifyViaMembers,
    storageMedia: state.storageMedia,
    fileAttachments: [...storageDoc],
    cameraImage: camera ?? undefined,
    link: parseLinks[parseLinkIndex],
  }
  const notice = {
    name: 'Upload',
    title: translate('orvex.post.uploadingAttachments'),
    description: translate('general.pleaseWait'),
    color: Colors.primary,
  }
  // When the composer unmounts, the attachment store gets back the files of the form below it, if any. So
  // `params` must be complete by now.
  goBack()
  const { userId, groupId, cameraImage, fileAttachments } = params
  const session = currentSession()
  const keep = () =>
    keepUnsentPost({ userId, session, groupId, state, mentioned, cameraImage, fileAttachments })
  runAfterInteractions(() => runInBackground(() => backgroundFeedCreation(params, keep), notice))
}
