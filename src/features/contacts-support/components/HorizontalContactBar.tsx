import { memo, useMemo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import type { IconName } from '@/design-system/icons/Icon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import { useLanguage } from '@/i18n/useLanguage'
import { showSnackBar } from '@/overlays/hosts/calls'
import { openUrl } from '@/platform/open-url'

/** A person or a support service, with the ways to contact them. */
export type ReachableContact = {
  displayName?: string
  phone?: string | null
  email?: string | null
  isQuibo?: boolean
  isTeams?: boolean
}

export type HorizontalContactBarProps = {
  contact: ReachableContact
  hasMargin?: boolean
  hasProfile?: boolean
}

type Channel = { icon: IconName; label: () => string; open?: () => void }

function openTeams({ email, displayName: name }: ReachableContact) {
  if (email) void openUrl(NativeHelper.teamsChatLink(email)).catch(() => undefined)
  else showSnackBar({ txMessage: 'profile.message.cantContactTeam', tOptions: { name } })
}

function channelsOf(contact: ReachableContact, hasProfile: boolean): Channel[] {
  const { displayName, phone, email, isQuibo, isTeams } = contact
  const channels: (Channel | false | undefined)[] = [
    {
      icon: 'PhoneRound',
      label: () => translate('profile.phone'),
      open: () => phone && void NativeHelper.phoneCall({ phoneNumber: phone }),
    },
    isQuibo && {
      icon: 'QuiboRound',
      label: () => 'Quibo',
      open: () =>
        displayName && void NativeHelper.openQuiboApp({ displayName, quiboNumber: phone ?? undefined }),
    },
    isTeams && {
      icon: 'MicrosoftTeamsRound',
      label: () => 'Microsoft Teams',
      open: () => openTeams(contact),
    },
    {
      icon: 'MailRound',
      label: () => translate('profile.email'),
      open: () => void NativeHelper.sendEmail(email ?? undefined),
    },
    hasProfile && { icon: 'UserRound', label: () => translate('profile.moduleName') },
  ]
  return channels.filter((channel) => channel) as Channel[]
}

/** A row of buttons to contact a person or a support service. */
export const HorizontalContactBar = memo(function HorizontalContactBar({
  contact,
  hasMargin = true,
  hasProfile = true,
}: HorizontalContactBarProps) {
  useLanguage()
  const channels = useMemo(() => channelsOf(contact, hasProfile), [contact, hasProfile])
  return (
    <View style={[styles.bar, hasMargin && styles.margin]}>
      {channels.map(({ icon, label, open }) => (
        <Button.Icon
          key={icon}
          icon={icon}
          iconSize={36}
          accessibilityLabel={label()}
          onPress={() => open?.()}
        />
      ))}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 24, paddingLeft: Spacing.L },
  margin: { marginTop: 14, marginBottom: 6 },
})
