import { View } from 'react-native'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { ChoiceRow } from './ChoiceRow'

type Props = {
  displayName?: string | null
  jobTitle?: string | null
  department?: string | null
  avatar?: string | null
  isSelected: boolean
  isMultiSelect?: boolean
  isShowBorderTop?: boolean
  onPress: () => void
}

/** A colleague who can be chosen. */
export const RadioUserInfo = (props: Props) => (
  <ChoiceRow
    isSelected={props.isSelected}
    isMultiSelect={props.isMultiSelect ?? false}
    style={props.isShowBorderTop && styles.line}
    onPress={props.onPress}
  >
    <View style={styles.person}>
      <UserAvatar size={48} source={{ uri: props.avatar }} />
      <View style={styles.texts}>
        <NameText variant="subtitle2" fontStyle="semi-bold">
          {props.displayName}
        </NameText>
        {[props.jobTitle, props.department].filter(Boolean).map((text) => (
          <NameText key={text} style={styles.secondary}>
            {text}
          </NameText>
        ))}
      </View>
    </View>
  </ChoiceRow>
)

const styles = StyleSheet.create({
  line: { borderTopWidth: 0.5, borderTopColor: AppTheme.conditional_button_divider },
  person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1 },
  secondary: { color: AppTheme.character_secondary_2 },
})
