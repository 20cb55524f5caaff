import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import type { MultilangOptions } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { isUrl, linkIn } from '@/foundation/helpers/plainText'
import { openLink } from '@/foundation/navigation/openLink'
import type { TextKey } from '@/i18n/textKeys'
import { isWebAddress } from '@/overlays/files/openOutside'

type DeviceRequestItemProps = {
  title: TextKey
  value?: string | number | null
  /** Makes the value a link if it contains a URL. */
  link?: boolean
  txTitleOption?: MultilangOptions
}

/** One field of an item: its label and its value. */
export function DeviceRequestItem({ title, value, link, txTitleOption }: DeviceRequestItemProps) {
  if (!value) return null
  const text = String(value)
  // Links shared from shops come with the name of the product.
  const address = isUrl(text) ? text : linkIn(text)
  const canOpen = link && isWebAddress(address)
  const row = (
    <>
      <BaseText
        textColor={Colors.grey_05}
        multilangKey={title}
        multilangOptions={txTitleOption}
        style={styles.half}
      />
      <BaseText
        variant="subtitle2"
        textColor={link ? Colors.orange_03 : Colors.black_03}
        style={[styles.half, styles.value]}
      >
        {text}
      </BaseText>
    </>
  )
  return canOpen ? (
    <Touchable accessibilityRole="link" style={styles.row} onPress={() => openLink(address)}>
      {row}
    </Touchable>
  ) : (
    <View style={styles.row}>{row}</View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    backgroundColor: Colors.grey_01,
  },
  half: { flex: 1, minWidth: 0 },
  value: { textAlign: 'right' },
})
