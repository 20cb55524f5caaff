import { View } from 'react-native'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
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
        <BaseText variant="subtitle2" fontStyle="semi-bold">
          {props.displayName}
        </BaseText>
        {[props.jobTitle, props.department].filter(Boolean).map((text) => (
          <BaseText key={text} style={styles.secondary}>
            {text}
          </BaseText>
        ))}
      </View>
    </View>
  </ChoiceRow>
)

const styles = StyleSheet.create((theme) => ({
  line: { borderTopWidth: 0.5, borderTopColor: theme.conditional_button_divider },
  person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1 },
  secondary: { color: theme.character_secondary_2 },
}))
