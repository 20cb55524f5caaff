import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectCapacity } from '@/features/assistant'
import { formatFileSize } from '@/foundation/helpers/figures'

/** How much of the file quota is used. */
export function QuotaBar({ quota }: { quota?: ProjectCapacity }) {
  const { primary } = useTheme()
  const { usedFiles = 0, maxFiles = 0, usedBytes } = quota ?? {}
  const percent = maxFiles ? Math.min(100, (usedFiles / maxFiles) * 100) : 0
  return (
    <View style={styles.quota}>
      {quota ? (
        <BaseText
          variant="body2"
          textColor={Colors.grey_05}
          multilangKey="copilot.project_files_summary"
          multilangOptions={{
            used: usedFiles,
            max: maxFiles,
            size: formatFileSize(usedBytes, { minKB: true }),
          }}
        />
      ) : null}
      <View style={styles.track}>
        <View style={[styles.fill, { backgroundColor: primary, width: `${percent}%` }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  quota: { gap: Spacing.XS, paddingBottom: Spacing.L },
  track: { height: 6, borderRadius: Radius.XXS, overflow: 'hidden', backgroundColor: AppTheme.neutral_4 },
  fill: { height: 6, borderRadius: Radius.XXS },
})
