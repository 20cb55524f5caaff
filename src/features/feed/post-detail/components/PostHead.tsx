import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { Feed, type FeedProps } from '../../components/Feed'
import { useController } from '../model/createPostDetail'

const Spinner = () => <LoadingCustom size={FontSize.MS} />

/** A separate component, so that loading comments does not re-render the post. */
const OlderComments = observer(function OlderComments({ onPress }: { onPress: () => void }) {
  const { hasMoreComment, isLoadingComment } = useController().state
  return hasMoreComment ? (
    <Button.Text
      multilangLabel="orvex.post.seePreviousComment"
      Leading={isLoadingComment ? Spinner : undefined}
      numberOfLines={2}
      labelStyle={styles.label}
      style={styles.older}
      onPress={onPress}
    />
  ) : null
})

type Props = Pick<FeedProps, 'data' | 'currentLang' | 'defaultLang'> & { onLoadOlder: () => void }

/** The header of the list: the post, and a button that loads older comments. */
export const PostHead = ({ onLoadOlder, ...post }: Props) => (
  <View style={styles.head}>
    <Feed {...post} enableGoback style={styles.post} />
    <OlderComments onPress={onLoadOlder} />
  </View>
)

const styles = StyleSheet.create({
  head: { paddingBottom: Spacing.L },
  post: { paddingTop: Spacing.XS },
  older: { alignSelf: 'flex-start', marginTop: Spacing.L, marginLeft: Spacing.L },
  label: { maxWidth: 0.45 * deviceWidth },
})
