import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Colors } from '@/design-system/theme/tokens'
import { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import { useMultiEventEmitter } from '@/foundation/events/useMultiEventEmitter'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { runAfterInteractions } from '@/platform/interactions'
import { CreatingFeedBanner } from '../components/CreatingFeedAnnotation'
import { PostStatusBox } from '../components/PostStatusBox'

const writePost = () =>
  void runAfterInteractions(() => navigate('createFeed', { enableSelectDestination: true }))

/** The header of the news: a prompt for a new post, and a banner while a post is being created. */
export const NewsFeedHeader = observer(function NewsFeedHeader() {
  const { avatar, displayName } = useStores().userStore
  const [isCreatingFeed, setIsCreatingFeed] = useState(false)
  useMultiEventEmitter(['creatingFeed', 'createFeedDone'], ({ event }) =>
    runAfterInteractions(() => setIsCreatingFeed(event === 'creatingFeed')),
  )
  return (
    <View>
      <PostStatusBox avatar={avatar} displayName={displayName} onPress={writePost} />
      <CreatingFeedBanner isShown={isCreatingFeed} />
      <SizedBox height={SEPARATOR_SIZE.small} backgroundColor={Colors.white_04} />
    </View>
  )
})
