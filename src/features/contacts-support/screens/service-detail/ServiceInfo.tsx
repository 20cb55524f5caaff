import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type ServiceInfoProps = { phone?: string | null; email?: string | null; offices: string[] }

/** The phone number, e-mail address and offices of a service. */
export const ServiceInfo = memo(function ServiceInfo({ phone, email, offices }: ServiceInfoProps) {
  const all: [label: TextKey, value?: string | null][] = [
    ['profile.phoneNumber', phone],
    ['profile.personalEmail', email],
    ['profile.location', offices.join(', ')],
  ]
  const rows = all.filter(([, value]) => value)
  return (
    <SectionWithSeeAll title="profile.contactInfo" showSeeAllButton={false} style={styles.section}>
      {rows.map(([label, value], index) => (
        <View key={label} style={[index > 0 && styles.later, index < rows.length - 1 && styles.line]}>
          <BaseText multilangKey={label} textColor={Colors.grey_05} />
          <BaseText variant="subtitle2">{value}</BaseText>
        </View>
      ))}
    </SectionWithSeeAll>
  )
}, isEqual)

const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacing.L },
  later: { paddingTop: Spacing.M },
  line: { paddingBottom: Spacing.M, borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
})
