import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { NeedHelpIcon } from '@/design-system/icons/NeedHelpIcon'
import { SendFeedbackIcon } from '@/design-system/icons/SendFeedbackIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'

const Chevron = () => <ChevronRight width={16} height={16} color={Colors.grey_05} />

const FORMS = [
  { name: 'supportForm', Icon: NeedHelpIcon },
  { name: 'feedbackForm', Icon: SendFeedbackIcon },
] as const

/** Links to the forms for support requests and feedback. */
export default function Support() {
  useLanguage()
  return (
    <ScreenRootView testID={TestIDs.supportCenter.support.screen}>
      <View style={styles.rows}>
        {FORMS.map(({ name, Icon }) => (
          <Button.Shortcut
            key={name}
            Leading={Icon}
            title={translate(`supportCenter.${name}.headerTitle`)}
            titleFontStyle="semi-bold"
            subTitle={translate(`supportCenter.${name}.formDesc`)}
            Trailing={Chevron}
            onPress={() => navigate(name)}
          />
        ))}
      </View>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  rows: { gap: Spacing.M, padding: Spacing.L },
})
