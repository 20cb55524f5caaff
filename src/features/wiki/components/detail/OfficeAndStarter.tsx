import { View } from 'react-native'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { OfficeIcon } from '@/design-system/icons/OfficeIcon'
import { People } from '@/design-system/icons/People'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { DocumentApplyFor } from '../../model/DocumentDetail'

const Label = ({ Icon, text }: { Icon: IconComponent; text: TextKey }) => (
  <View style={styles.label}>
    <Icon width={18} height={18} color={Colors.grey_05} />
    <BaseText variant="body1" multilangKey={text} />
  </View>
)

/** Shows whether a document applies to all offices and all employees. */
export const OfficeAndStarter = ({ dataApplyFor }: { dataApplyFor: DocumentApplyFor }) => (
  <View style={styles.row}>
    <Label
      Icon={OfficeIcon}
      text={dataApplyFor.offices.length ? 'wiki.document.specificOffice' : 'wiki.document.allOffices'}
    />
    <Label
      Icon={People}
      text={dataApplyFor.starter.length ? 'wiki.document.specificStarter' : 'wiki.document.allStarters'}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.L, rowGap: Spacing.XXS },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
})
