import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Avatar } from '@/design-system/layout/Avatar'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useLanguage } from '@/i18n/useLanguage'
import type { SupportService } from '../model/SupportService'

export type SupportServiceOverviewProps = {
  id: string
  cover?: string | null
  content: SupportService['multilangContent']
  onPress: (id: string) => void
}

/** The description of a service in this language, or in the first language that has one. */
export const serviceDescription = (content: SupportService['multilangContent'], language: AppLanguageCode) =>
  [language, ...LANGUAGE_LIST_WITH_PRIORITY]
    .map((code) => content[code]?.description)
    .find((description) => description)

/** The row that shows one support service. */
export const SupportServiceOverview = memo(function SupportServiceOverview({
  id,
  cover,
  content,
  onPress,
}: SupportServiceOverviewProps) {
  const language = useLanguage() as AppLanguageCode
  const description = serviceDescription(content, language)
  return (
    <Touchable style={styles.row} onPress={() => onPress(id)}>
      <Avatar size={0.1 * deviceWidth} source={{ uri: cover }} />
      <View style={styles.texts}>
        <NameText variant="subtitle2" fontStyle="medium">
          {content[language]?.displayName}
        </NameText>
        {description ? <NameText textColor={Colors.grey_05}>{description}</NameText> : null}
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingVertical: Spacing.M },
  texts: { flex: 1 },
})
