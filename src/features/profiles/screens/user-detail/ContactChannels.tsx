import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import type { IconName } from '@/design-system/icons/Icon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { openPortalPage } from '@/foundation/navigation/openLink'
import { useLanguage } from '@/i18n/useLanguage'
import { useUserDetailController } from './useUserDetailController'

const openDepartmentOf = (domain: string) =>
  openPortalPage(`/support-contact/department?domain=${encodeURIComponent(domain)}`)

/** Buttons for phone, chat, mail and the person's department. */
export const ContactChannels = observer(function ContactChannels() {
  useLanguage()
  const controller = useUserDetailController()
  const domain = controller.profile?.domain ?? ''
  const channels: { icon: IconName; label: string; open: () => void }[] = [
    { icon: 'PhoneRound', label: translate('profile.phone'), open: controller.onPhoneCall },
    { icon: 'QuiboRound', label: 'Quibo', open: controller.onPressQuiboContact },
    { icon: 'MicrosoftTeamsRound', label: 'Microsoft Teams', open: controller.onPressTeamsContact },
    { icon: 'MailRound', label: translate('profile.email'), open: controller.onPressMailContact },
    { icon: 'OrgChartRound', label: translate('profile.department'), open: () => openDepartmentOf(domain) },
  ]
  return (
    <View style={styles.row}>
      {channels.map(({ icon, label, open }) => (
        <Button.Icon key={icon} icon={icon} iconSize={40} accessibilityLabel={label} onPress={() => open()} />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: Spacing.L,
    paddingHorizontal: 40,
  },
})
