import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { Motion } from '@/design-system/feedback/motion'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { CreatingFeedBanner, PostStatusBox } from '@/features/feed/components'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { runAfterInteractions } from '@/platform/interactions'
import { useController } from './useController'
import type { WallGroup } from './wallOf'

const appear: Motion = { from: { opacity: 0 }, to: { opacity: 1 }, delay: 100, duration: 200 }

/** The box for a new post, shown to the wall's owner and to users who may post here. */
export const UserWallHeader = observer(function UserWallHeader({
  group,
  hasPosts,
  canPost,
}: {
  group: WallGroup
  hasPosts: boolean
  /** The server allows the signed-in user to post on this wall. */
  canPost?: boolean
}) {
  const { profile } = useStores().userStore
  const { isCreatingFeed } = useController().state
  if (!profile || !(canPost || profile.userId === group.createdUserId)) {
    // Never render an empty header: if it gets a height later, the list treats that as rows inserted above
    // and scrolls past it.
    return <SizedBox height={hasPosts ? 8 : 1} />
  }
  const writePost = () => void runAfterInteractions(() => navigate('createFeed', { group }))
  return (
    <MotionView motion={appear}>
      <View style={styles.box}>
        <PostStatusBox avatar={profile.avatar} displayName={profile.displayName} onPress={writePost} />
        <CreatingFeedBanner isShown={isCreatingFeed} />
      </View>
    </MotionView>
  )
})

const styles = StyleSheet.create({
  box: { marginBottom: Spacing.XS, backgroundColor: Colors.white_01 },
})
