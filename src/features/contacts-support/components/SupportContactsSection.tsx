import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Avatar } from '@/design-system/layout/Avatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { SupportService } from '../model/SupportService'

export type SupportContactsSectionProps = {
  contact: SupportService
  lang: AppLanguageCode
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  onPress?: (contact: SupportService) => void
}

/** The section at the end of a screen that shows the support service for questions. */
export function SupportContactsSection(props: SupportContactsSectionProps) {
  const { contact, lang, onPress } = props
  // The language of a wiki document can be one that the app does not have.
  const { displayName, description } = contact.multilangContent[lang] ?? contact.multilangContent.en
  return (
    <View style={[styles.block, props.style]}>
      <BaseText
        variant="subtitle2"
        fontStyle="medium"
        multilangKey="wiki.document.ifYouHaveAnyQuestionsPleaseContact"
        style={props.titleStyle}
      />
      <Touchable
        style={styles.row}
        disabled={!onPress}
        accessibilityRole={onPress ? 'button' : 'none'}
        onPress={() => onPress?.(contact)}
      >
        <Avatar source={{ uri: contact.avatar }} size={50} />
        <View style={styles.texts}>
          <BaseText fontStyle="medium">{displayName}</BaseText>
          {description ? (
            <BaseText textColor={Colors.grey_05} numberOfLines={2}>
              {description}
            </BaseText>
          ) : null}
        </View>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Spacing.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1 },
})
