import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { device } from '@/platform/device'
import { MentionSuggestions } from '../../mentions/MentionSuggestions'
import type { MentionCandidate } from '../../mentions/mentionText'
import { useLocalState } from '../model/createComposer'

const isIos = device.platform === 'ios'
const LINE = 20

/** Places the list below a short text, but over the last lines of a long one. */
function placeOf(inputHeight: number, contentHeight: number) {
  const below = inputHeight + (isIos ? 8 : 0)
  if (below < 0.3 * deviceHeight) return { top: below }
  return { bottom: Math.max(0, contentHeight - below + LINE + (isIos ? 0 : 8)) }
}

/** The colleagues who can be mentioned. The list covers the rest of the post. */
export const CreateFeedMentionList = observer(function CreateFeedMentionList({
  onChoose,
}: {
  onChoose: (person: MentionCandidate) => void
}) {
  const { mentionUserList, inputHeight, contentHeight } = useLocalState()
  if (!mentionUserList.length) return null
  return (
    <View style={[styles.float, placeOf(inputHeight, contentHeight)]}>
      <MentionSuggestions
        people={mentionUserList}
        onChoose={onChoose}
        contentContainerStyle={styles.content}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  float: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.14)',
  },
  content: { paddingHorizontal: Spacing.L },
})
