import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { SupportContactItem } from '../answer/answerPieces'
import { CollapsibleBlock, frames } from './CollapsibleBlock'
import { ContactRow } from './ContactRow'
import { openQuietly } from './openQuietly'

/** People who can help further. */
export function SupportContactBlock({ intro, items }: { intro: string; items: SupportContactItem[] }) {
  if (!items.length) return null
  return (
    <CollapsibleBlock {...frames.SUPPORT_CONTACT} intro={intro} defaultExpanded>
      {items.map(({ name, phone, email }, index) => (
        <View key={index} style={styles.person}>
          {name ? (
            <BaseText variant="subtitle2" fontStyle="medium">
              {name}
            </BaseText>
          ) : null}
          {phone ? (
            <ContactRow label="Phone" value={phone} onPressValue={() => openQuietly(`tel:${phone}`)} />
          ) : null}
          {email ? (
            <ContactRow label="Email" value={email} onPressValue={() => openQuietly(`mailto:${email}`)} />
          ) : null}
        </View>
      ))}
    </CollapsibleBlock>
  )
}

const styles = StyleSheet.create({ person: { gap: Spacing.XXS, paddingVertical: Spacing.XXS } })
