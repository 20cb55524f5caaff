import { View } from 'react-native'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** The fields of a person that all people lists contain. */
export type Person = {
  displayName?: string | null
  avatar?: string | null
  title?: string | null
  department?: string | null
}

type Props = {
  person: Person
  linesOfTitle?: number
  /** Renders an empty line for a missing text, so that neighbouring cards have the same height. */
  keepLines?: boolean
}

/** Name, job title and department, one under the other. */
export const PersonTexts = ({ person, linesOfTitle, keepLines }: Props) => (
  <View style={styles.texts}>
    {person.displayName ? (
      <NameText variant="subtitle2" fontStyle="medium">
        {person.displayName}
      </NameText>
    ) : null}
    {person.title || keepLines ? (
      <NameText textColor={Colors.grey_05} numberOfLines={linesOfTitle}>
        {person.title}
      </NameText>
    ) : null}
    {person.department || keepLines ? (
      <NameText textColor={Colors.grey_05}>{person.department}</NameText>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  texts: { flex: 1, marginLeft: Spacing.M },
})
