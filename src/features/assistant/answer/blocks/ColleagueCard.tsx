import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { MailRound } from '@/design-system/icons/MailRound'
import { MicrosoftTeamsRound } from '@/design-system/icons/MicrosoftTeamsRound'
import { QuiboRound } from '@/design-system/icons/QuiboRound'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { italicFace } from '@/design-system/text/systemFaces'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { isGiven, openQuiboApp, openTeamsApp, sendEmail } from '@/foundation/helpers/contactActions'
import { useLanguage } from '@/i18n/useLanguage'
import { ContactRow } from './ContactRow'
import { colleagueStyles } from './colleagueStyles'
import { openQuietly } from './openQuietly'

export type ColleagueData = {
  name?: string
  avatar?: string
  title?: string
  office?: string
  department?: string
  phone?: string
  email?: string
  lineManager?: string
  note?: string
}

type Props = { data: ColleagueData; onPressSuggestion: (text: string) => void }

type Action = { label: string; Icon: IconComponent; act: (data: ColleagueData) => unknown }

const ACTIONS: Action[] = [
  {
    label: 'Quibo',
    Icon: QuiboRound,
    act: ({ name = '', phone }) => openQuiboApp({ displayName: name, quiboNumber: phone }),
  },
  {
    label: 'Teams',
    Icon: MicrosoftTeamsRound,
    act: ({ name = '', email }) => email && openTeamsApp(email, name),
  },
  { label: 'Email', Icon: MailRound, act: ({ email }) => email && sendEmail(email) },
]

const Tag = ({ children }: { children: string }) => (
  <View style={[colleagueStyles.tag, styles.tag]}>
    <BaseText textColor={Colors.white_01}>{children}</BaseText>
  </View>
)

function Header({ data }: { data: ColleagueData }) {
  const { avatar, name, title, office, department } = data
  return (
    <View style={[colleagueStyles.header, { backgroundColor: useTheme().primary }]}>
      <View style={colleagueStyles.person}>
        {avatar ? (
          <Picture source={avatar} style={[colleagueStyles.avatar, styles.portrait]} />
        ) : (
          <View style={colleagueStyles.avatar} />
        )}
        <View style={colleagueStyles.names}>
          <BaseText variant="subtitle1" fontStyle="medium" textColor={Colors.white_01}>
            {name}
          </BaseText>
          {title ? (
            <BaseText textColor={Colors.white_01} style={styles.title}>
              {title}
            </BaseText>
          ) : null}
          {office || department ? (
            <View style={colleagueStyles.tags}>
              {office ? <Tag>{office}</Tag> : null}
              {department ? <Tag>{department}</Tag> : null}
            </View>
          ) : null}
        </View>
      </View>
      <View style={colleagueStyles.actions}>
        {ACTIONS.map(({ label, Icon, act }) => (
          <Touchable
            key={label}
            hitSlop={{ top: Spacing.XXS, bottom: Spacing.XXS }}
            style={[colleagueStyles.action, styles.action]}
            onPress={() => act(data)}
          >
            <Icon width={20} height={20} />
            <BaseText fontStyle="medium">{label}</BaseText>
          </Touchable>
        ))}
      </View>
    </View>
  )
}

/** Who a colleague is and how to reach them. */
export function ColleagueCard({ data, onPressSuggestion }: Props) {
  useLanguage()
  const { phone, email, department, lineManager, note } = data
  return (
    <View style={colleagueStyles.card} testID="colleague-card">
      <Header data={data} />
      <View style={styles.body}>
        {isGiven(phone) ? (
          <ContactRow
            label={translate('profile.phone')}
            value={phone}
            onPressValue={() => openQuietly(`tel:${phone}`)}
          />
        ) : null}
        {isGiven(email) ? (
          <ContactRow
            label={translate('profile.email')}
            value={email}
            onPressValue={() => openQuietly(`mailto:${email}`)}
          />
        ) : null}
        {department || isGiven(lineManager) ? <View style={styles.divider} /> : null}
        {department ? <ContactRow label={translate('profile.department')} value={department} /> : null}
        {isGiven(lineManager) ? (
          <ContactRow
            label={translate('profile.lineManager')}
            value={lineManager}
            onPressValue={() => onPressSuggestion(`View profile of ${lineManager}`)}
          />
        ) : null}
        {note ? (
          <BaseText textColor={Colors.grey_05} style={styles.note}>
            {note}
          </BaseText>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  portrait: { borderWidth: 2, borderColor: 'rgba(255,255,255,0.5)' },
  title: { opacity: 0.9 },
  tag: { paddingVertical: Spacing.XXXS, paddingHorizontal: Spacing.XS },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    backgroundColor: Colors.white_01,
  },
  body: { gap: Spacing.XS, padding: Spacing.L },
  divider: { height: 1, marginVertical: Spacing.XXS, backgroundColor: AppTheme.neutral_4 },
  note: { marginTop: Spacing.XXS, ...italicFace },
})
