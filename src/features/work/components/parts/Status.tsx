import { View } from 'react-native'
import { CircleStatusIcon } from '@/design-system/icons/CircleStatusIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { Worded } from '../../model/TaskRecord'
import { getColorByStatus } from '../../services/display'
import { DashedLine } from './DashedLine'

/** The status of a request, below a dashed line. */
export function Status({ status: { value, displayName } }: { status: Worded }) {
  const { neutral_5 } = useTheme()
  return (
    <View>
      <DashedLine colorLine={neutral_5} />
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
