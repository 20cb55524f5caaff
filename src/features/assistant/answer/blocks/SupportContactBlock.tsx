import { View } from 'react-native'
import { SupportCenterIcon } from '@/design-system/icons/SupportCenterIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { isGiven } from '@/foundation/helpers/contactActions'
import { CollapsibleBlock } from './CollapsibleBlock'
import { ContactRow } from './ContactRow'
import { openQuietly } from './openQuietly'

export type SupportContactItem = { name?: string; phone?: string; email?: string }

const FRAME = { icon: SupportCenterIcon, title: 'copilot.support' } as const

export const SupportContactOutline = () => <CollapsibleBlock {...FRAME} />

/** People who can help further. */
export function SupportContactBlock({ intro, items }: { intro: string; items: SupportContactItem[] }) {
  if (!items.length) return null
  return (
    <CollapsibleBlock {...FRAME} intro={intro} defaultExpanded>
      {items.map(({ name, phone, email }, index) => (
        <View key={index} style={styles.person}>
          {name ? (
            <BaseText variant="subtitle2" fontStyle="medium">
              {name}
            </BaseText>
          ) : null}
          {isGiven(phone) ? (
            <ContactRow label="Phone" value={phone} onPressValue={() => openQuietly(`tel:${phone}`)} />
          ) : null}
          {isGiven(email) ? (
            <ContactRow label="Email" value={email} onPressValue={() => openQuietly(`mailto:${email}`)} />
          ) : null}
        </View>
      ))}
    </CollapsibleBlock>
  )
}

const styles = StyleSheet.create({ person: { gap: Spacing.XXS, paddingVertical: Spacing.XXS } })
