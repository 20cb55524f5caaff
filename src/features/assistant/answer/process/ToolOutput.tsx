import { View } from 'react-native'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'
import type { ToolCallRecord } from '../../model/segments'

/** The input of a tool call, its preview image and the summary of its result. */
export const ToolOutput = ({ call, command }: { call: ToolCallRecord; command: string }) => (
  <>
    {command ? (
      <View style={styles.code}>
        <BaseText style={styles.mono}>{command}</BaseText>
      </View>
    ) : null}
    {call.preview?.type === 'image' && call.preview.url ? (
      <Picture source={call.preview.url} style={styles.picture} />
    ) : null}
    {call.summary ? <BaseText variant="subtitle2">{call.summary}</BaseText> : null}
  </>
)

const styles = StyleSheet.create({
  code: { padding: Spacing.S, borderRadius: Radius.S, backgroundColor: AppTheme.neutral_3 },
  mono: { fontFamily: device.platform === 'ios' ? 'Courier' : 'monospace' },
  picture: { width: '100%', height: 160, borderRadius: 8 },
})
