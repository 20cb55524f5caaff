import { View } from 'react-native'
import { RingWeddingIcon } from '@/design-system/icons/RingWeddingIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'

type Props = { Icon?: typeof RingWeddingIcon; title?: string; content?: string }

const SIDE = responsiveWidth(44)

/** One fact about the family. */
export const FamilyItem = ({ Icon = RingWeddingIcon, title = '', content = '' }: Props) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <Icon width={SIDE} height={SIDE} />
    </View>
    <View style={styles.texts}>
      <BaseText variant="subtitle2" fontStyle="medium">
        {title}
      </BaseText>
      <BaseText variant="subtitle2">{content}</BaseText>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    backgroundColor: Colors.white_01,
  },
  icon: { width: SIDE, height: SIDE, borderRadius: Radius.S, overflow: 'hidden' },
  texts: { flex: 1 },
})
