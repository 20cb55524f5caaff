import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BirthdayIcon } from '@/design-system/icons/BirthdayIcon'
import { CelebrateIcon } from '@/design-system/icons/CelebrateIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { ChevronTrailing } from '../../components/ChevronTrailing'
import { Divider } from './Divider'

/** Links to the settings for what colleagues may see of the user. */
export function PrivacyScreen() {
  useLanguage()
  return (
    <View testID={TestIDs.privacy.screen} style={styles.list}>
      <Button.Shortcut
        background="transparent"
        Leading={BirthdayIcon}
        title={translate('profile.birthday')}
        Trailing={ChevronTrailing}
        onPress={() => navigate('birthdaySettings')}
      />
      <Divider />
      <Button.Shortcut
        background="transparent"
        Leading={CelebrateIcon}
        title={translate('profile.workAnniversary')}
        Trailing={ChevronTrailing}
        onPress={() => navigate('workAnniversarySettings')}
      />
    </View>
  )
}

const styles = StyleSheet.create({ list: { backgroundColor: Colors.white_01 } })
