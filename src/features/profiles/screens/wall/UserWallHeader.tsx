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

/** The way to a new post, for the wall's owner and whoever may write here. */
export const UserWallHeader = observer(function UserWallHeader({
  group,
  hasPosts,
  canPost,
}: {
  group: WallGroup
  hasPosts: boolean
  /** The server lets the reader write on this wall. */
  canPost?: boolean
}) {
  const { profile } = useStores().userStore
  const { isCreatingFeed } = useController().state
  if (!profile || !(canPost || profile.userId === group.createdUserId)) {
    // Never nothing: a list takes a header that comes out of nothing for rows above those in sight, and skips it.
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
