import { View } from 'react-native'
import { CircleStatusIcon } from '@/design-system/icons/CircleStatusIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { Worded } from '../../model/TaskRecord'
import { getColorByStatus } from '../../services/display'
import { DashedLine } from './DashedLine'

/** The status of a request, below a dashed line. */
export function Status({ status: { value, displayName } }: { status: Worded }) {
  return (
    <View>
      <DashedLine colorLine={AppTheme.neutral_5} />
      <View style={styles.row}>
        <CircleStatusIcon color={getColorByStatus(value)} />
        <BaseText
          variant="subtitle2"
          fontStyle="medium"
          multilangKey="work.taskStatus"
          multilangOptions={{ context: value, defaultValue: displayName }}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, paddingVertical: Spacing.M },
})
