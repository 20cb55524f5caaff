import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { i18n } from '@/i18n/i18n'
import { useLanguage } from '@/i18n/useLanguage'
import { LanguageFlag } from '@/overlays/sheets/LanguageFlag'

const Chosen = () => <RadioButton selected />
const Other = () => <RadioButton />

const flags = Object.fromEntries(
  LANGUAGE_LIST_WITH_PRIORITY.map((code) => [code, () => <LanguageFlag lang={code} />]),
)

/** The choice of the app language. Each language is listed by its own name. */
export function AppLanguage() {
  const { userStore } = useStores()
  const current = useLanguage()
  // Marks the new language at once, before its texts have loaded.
  const [coming, setComing] = useState<string>()
  const lang = coming ?? current
  const choose = (code: AppLanguageCode) => {
    setComing(code)
    requestAnimationFrame(() => {
      void i18n.changeLanguage(code).finally(() => setComing(undefined))
      void userStore.postUserSetting({ appLang: code })
    })
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View role="radiogroup" style={styles.list}>
        {LANGUAGE_LIST_WITH_PRIORITY.map((code, index) => (
          <Button.Shortcut
            key={code}
            background={Colors.white_01}
            paddingHorizontal={0}
            style={styles.row}
            hasBorderBottom={index < LANGUAGE_LIST_WITH_PRIORITY.length - 1}
            Leading={flags[code]}
            title={translate(`profile.setting.languages_${code}`)}
            isChosen={code === lang}
            Trailing={code === lang ? Chosen : Other}
            onPress={() => choose(code)}
          />
        ))}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, backgroundColor: Colors.white_01 },
  row: { borderRadius: 0 },
})
