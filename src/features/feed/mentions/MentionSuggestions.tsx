import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { UserOverview } from '@/features/profiles/components'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import type { MentionCandidate } from './mentionText'

type Props = {
  people: readonly MentionCandidate[]
  onChoose: (person: MentionCandidate) => void
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** The colleagues who match the "@" word that the user is typing. */
export const MentionSuggestions = ({ people, onChoose, contentContainerStyle }: Props) => (
  <View {...keepsFocus} testID="mention-suggestions">
    <ScrollView
      bounces={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      style={highest}
      contentContainerStyle={contentContainerStyle}
    >
      {people.map((person) => (
        <UserOverview key={person.userId} profile={person} onPress={onChoose} />
      ))}
    </ScrollView>
  </View>
)

const highest = { maxHeight: 0.3 * deviceHeight }
