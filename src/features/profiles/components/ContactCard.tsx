import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Icon, type IconName } from '@/design-system/icons/Icon'
import { Avatar } from '@/design-system/layout/Avatar'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { isGiven } from '@/foundation/helpers/contactActions'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import { useLanguage } from '@/i18n/useLanguage'
import { type Person, PersonTexts } from './PersonTexts'

export type Contact = Person & {
  domain?: string | null
  workingEmail?: string | null
  hasQuibo?: boolean | null
}

export type ContactCardProps<C extends Contact = Contact> = {
  contact: C
  containerStyle?: StyleProp<ViewStyle>
  /** Short vertical lines that link the card to the cards above and below. */
  hasTopLine?: boolean
  hasBottomLine?: boolean
  /** The contact is the signed-in user: shows a button that opens their profile. */
  isMySelf?: boolean
  showContact?: boolean
  onSelectContact?: (contact: C) => void
  onPressProfile?: (domain: string) => void
}

type Reachable = { domain: string; displayName: string; workingEmail: string }
type Channel = {
  icon: IconName
  /** Translated, except for brand names. */
  label: () => string
  /** Only for people with a company address. */
  needsMail?: true
  open: (person: Reachable, onPressProfile?: (domain: string) => void) => void
}

const PROFILE: Channel = {
  icon: 'UserRound',
  label: () => translate('profile.moduleName'),
  open: ({ domain }, onPressProfile) => onPressProfile?.(domain),
}

const QUIBO: Channel = {
  icon: 'QuiboRound',
  label: () => 'Quibo',
  open: ({ domain, displayName }) => void NativeHelper.openQuiboApp({ domain, displayName }),
}

const CHANNELS: Channel[] = [
  {
    icon: 'PhoneRound',
    label: () => translate('profile.phone'),
    open: ({ domain }) => void NativeHelper.phoneCall({ domain }),
  },
  QUIBO,
  {
    icon: 'MicrosoftTeamsRound',
    label: () => 'Microsoft Teams',
    needsMail: true,
    open: ({ workingEmail, displayName }) => void NativeHelper.openTeamsApp(workingEmail, displayName),
  },
  {
    icon: 'MailRound',
    label: () => translate('profile.email'),
    needsMail: true,
    open: ({ workingEmail }) => void NativeHelper.sendEmail(workingEmail),
  },
  PROFILE,
]

const ICON = 36
const avatarSize = responsiveWidth(37.5)

const ChannelButton = ({ channel, onPress }: { channel: Channel; onPress: () => void }) => (
  <Touchable accessibilityLabel={channel.label()} hitSlop={Spacing.XXS} onPress={onPress}>
    <Icon name={channel.icon} width={ICON} height={ICON} />
  </Touchable>
)

function Card<C extends Contact>({
  contact,
  containerStyle,
  hasTopLine,
  hasBottomLine,
  isMySelf,
  showContact,
  onSelectContact,
  onPressProfile,
}: ContactCardProps<C>) {
  useLanguage()
  const { domain, displayName, workingEmail } = contact
  const open = (channel: Channel) => {
    if (domain)
      channel.open(
        { domain, workingEmail: workingEmail ?? '', displayName: displayName ?? '' },
        onPressProfile,
      )
  }
  const channels = CHANNELS.filter(
    (channel) =>
      (channel !== QUIBO || contact.hasQuibo === true) && (!channel.needsMail || isGiven(workingEmail)),
  )
  return (
    <>
      {hasTopLine ? <View style={styles.connector} /> : null}
      <View style={[styles.card, containerStyle]}>
        <View style={styles.identity}>
          <Touchable
            style={styles.person}
            disabled={!onSelectContact}
            accessibilityRole={onSelectContact ? 'button' : 'none'}
            onPress={() => onSelectContact?.(contact)}
          >
            <Avatar source={{ uri: contact.avatar }} size={avatarSize} />
            <PersonTexts person={contact} keepLines />
          </Touchable>
          {isMySelf ? (
            <ChannelButton channel={PROFILE} onPress={() => domain && onPressProfile?.(domain)} />
          ) : null}
        </View>
        {showContact ? (
          <View style={styles.channels}>
            {channels.map((channel) => (
              <ChannelButton key={channel.icon} channel={channel} onPress={() => open(channel)} />
            ))}
          </View>
        ) : null}
      </View>
      {hasBottomLine ? <View style={styles.connector} /> : null}
    </>
  )
}

/** A person with buttons for phone, chat, mail and profile. */
export const ContactCard = memo(Card) as unknown as typeof Card

const styles = StyleSheet.create({
  connector: { width: 1, height: 8, alignSelf: 'center', backgroundColor: Colors.grey_10 },
  card: { paddingVertical: Spacing.M },
  identity: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  channels: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: Spacing.M },
})
