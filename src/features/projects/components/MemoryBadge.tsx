import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectVisibility } from '@/foundation/constants/AppConstants'

export const MemoryBadge = ({ visibility }: { visibility?: ProjectVisibility }) => (
  <View style={styles.badge}>
    <BaseText
      variant="body2"
      textColor={Colors.grey_12}
      multilangKey={
        visibility === 'ORG' || visibility === 'SPECIFIC'
          ? 'copilot.project_badge_shared'
          : 'copilot.project_badge_only_you'
      }
    />
  </View>
)

const styles = StyleSheet.create({
  badge: { paddingHorizontal: Spacing.XS, borderRadius: Radius.XS, backgroundColor: Colors.grey_15 },
})
