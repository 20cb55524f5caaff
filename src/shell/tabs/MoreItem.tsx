import { Touchable } from '@/design-system/buttons/Touchable'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { CustomSvgUri } from './CustomSvgUri'

type MoreItemProps = {
  /** Translation key of the built-in name. */
  label?: TextKey
  nameDefault?: string
  Icon: IconComponent
  iconUrl?: string
  testID?: string
  onPress: () => void
}

/** One entry of the More sheet. */
export const MoreItem = ({ label, nameDefault, Icon, iconUrl, testID, onPress }: MoreItemProps) => (
  <Touchable testID={testID} style={styles.item} onPress={onPress}>
    {iconUrl ? <CustomSvgUri uri={iconUrl} /> : <Icon />}
    <BaseText numberOfLines={2} multilangKey={label} style={styles.name}>
      {nameDefault}
    </BaseText>
  </Touchable>
)

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: Spacing.XS },
  name: { textAlign: 'center' },
})
