import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { suggestionBox } from './blockBox'

type Props = {
  intro: string
  items: string[]
  showSuggestions: boolean
  onPressSuggestion: (text: string) => void
}

/** Suggested follow-up questions. A tap sends one. */
export function SuggestionsBlock({ intro, items, showSuggestions, onPressSuggestion }: Props) {
  if (!showSuggestions || !items.length) return null
  return (
    <View style={styles.column}>
      {intro ? <BaseText variant="subtitle2">{intro}</BaseText> : null}
      {items.map((item, index) => (
        <Touchable key={index} style={styles.box} onPress={() => onPressSuggestion(item)}>
          <BaseText variant="subtitle2">{item}</BaseText>
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: Spacing.XS, marginTop: Spacing.XS },
  box: suggestionBox,
})
