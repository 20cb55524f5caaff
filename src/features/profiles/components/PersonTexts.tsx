import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** What people lists know of a person. */
export type Person = {
  displayName?: string | null
  avatar?: string | null
  title?: string | null
  department?: string | null
}

type Props = {
  person: Person
  linesOfTitle?: number
  /** Keeps the lines of what is missing, so that neighbouring cards are equally high. */
  keepLines?: boolean
}

/** A long name must not push the rest of a list away. */
const MOST_LINES = 2

/** Name, job title and department, one under the other. */
export const PersonTexts = ({ person, linesOfTitle = MOST_LINES, keepLines }: Props) => (
  <View style={styles.texts}>
    {person.displayName ? (
      <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={MOST_LINES}>
        {person.displayName}
      </BaseText>
    ) : null}
    {person.title || keepLines ? (
      <BaseText textColor={Colors.grey_05} numberOfLines={linesOfTitle}>
        {person.title}
      </BaseText>
    ) : null}
    {person.department || keepLines ? (
      <BaseText textColor={Colors.grey_05} numberOfLines={MOST_LINES}>
        {person.department}
      </BaseText>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  texts: { flex: 1, marginLeft: Spacing.M },
})
