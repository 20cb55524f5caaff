import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { AppLanguageIcon } from '@/design-system/icons/AppLanguageIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { ChevronTrailing } from '../../components/ChevronTrailing'

const entries = [{ label: 'general.appLanguage', Icon: AppLanguageIcon, route: 'appLanguage' }] as const

export function SettingScreen() {
  useLanguage()
  return (
    <View style={styles.list}>
      {entries.map(({ label, Icon, route }, index) => (
        <Button.Shortcut
          key={route}
          background="transparent"
          paddingHorizontal={0}
          style={styles.row}
          hasBorderBottom={index < entries.length - 1}
          Leading={Icon}
          title={translate(label)}
          Trailing={ChevronTrailing}
          onPress={() => navigate(route)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.L, backgroundColor: Colors.white_01 },
  row: { borderRadius: 0 },
})
