import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { BirthdayIcon } from '@/design-system/icons/BirthdayIcon'
import { CelebrateIcon } from '@/design-system/icons/CelebrateIcon'
import { LightBulbIcon } from '@/design-system/icons/LightBulbIcon'
import { QrIcon } from '@/design-system/icons/QrIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useUserDetailController } from './useUserDetailController'

/** Time in the company, birthday, staff code and how to address the person. */
export const ProfileFacts = observer(function ProfileFacts() {
  const { profile, addressing } = useUserDetailController()
  const facts = [
    { Icon: CelebrateIcon, text: profile?.dayOfWork },
    { Icon: BirthdayIcon, text: profile?.dob },
    { Icon: QrIcon, text: profile?.code || 'N/A' },
    { Icon: LightBulbIcon, text: addressing, lines: 2 },
  ]
  return (
    <View style={styles.list}>
      {facts.map(({ Icon, text, lines }, index) =>
        text ? (
          <View key={index} style={styles.row}>
            <Icon width={24} height={24} color={Colors.black_06} />
            <BaseText variant="subtitle2" numberOfLines={lines} style={styles.text}>
              {text}
            </BaseText>
          </View>
        ) : null,
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  list: { gap: Spacing.S, marginTop: Spacing.L, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  text: { flex: 1 },
})
