import { useNavigation, useRoute } from '@react-navigation/native'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import type { Composer } from './createComposer'

/** Applies what the user selects on the screens that the composer opens. */
export function useChoices(composer: Composer) {
  const navigation = useNavigation()
  const { key } = useRoute()

  // A link or push message may have opened another composer above this one, which then takes the selection.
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
  // Other screens use the gallery, too. It has closed before this event, so its opener has the focus again.
  useEventEmitter('selectMediaPhoto', (media) => {
    if (navigation.isFocused()) composer.setStorageMedia(media)
  })
}
