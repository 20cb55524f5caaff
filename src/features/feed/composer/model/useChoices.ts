import { useNavigation, useRoute } from '@react-navigation/native'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import type { Composer } from './createComposer'

/** Takes what was chosen on the screens that the composer opened. */
export function useChoices(composer: Composer) {
  const navigation = useNavigation()
  const { key } = useRoute()

  // A link or a message may have opened another composer over this one; the answers are meant for that one then.
  const isLatest = () =>
    navigation.getState()?.routes.findLast(({ name }) => name === 'createFeed')?.key === key

  useEventEmitter('selectGroup', (group) => {
    if (isLatest()) composer.setDestination(group)
  })
  useEventEmitter('selectSupportContact', (contact) => {
    if (isLatest()) composer.setCurrentContact(contact)
  })
  useEventEmitter('selectExpireFeed', ({ hasNotifyMembers, ...schedule }) => {
    if (isLatest()) composer.updateExpiration({ ...schedule, notifyViaMembers: hasNotifyMembers })
  })
  useEventEmitter('selectParseLink', ({ url }) => {
    if (isLatest()) composer.changeParseLinkPreview(url)
  })
  // The gallery is everybody's, and has closed when it answers.
  useEventEmitter('selectMediaPhoto', (media) => {
    if (navigation.isFocused()) composer.setStorageMedia(media)
  })
}
