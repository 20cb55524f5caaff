import { useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ToolCallRecord } from '../../model/segments'
import { ToolOutput } from './ToolOutput'
import { actionLabel, commandLineFromArgs } from './timeline'

/** A tool call in one line. A tap shows its input and its result. */
export function InlineToolContent({ call }: { call: ToolCallRecord }) {
  const [isOpen, setIsOpen] = useState(false)
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <View style={styles.box}>
      <Touchable
        activeOpacity={0.7}
        aria-expanded={isOpen}
        style={styles.header}
        onPress={() => setIsOpen(!isOpen)}
      >
        <BaseText variant="subtitle2" fontStyle="medium" style={styles.label}>
          {actionLabel(call.tool, call.status)}
        </BaseText>
        <Chevron width={12} height={12} color={Colors.grey_05} />
      </Touchable>
      {isOpen ? (
        <View style={styles.content}>
          <ToolOutput call={call} command={commandLineFromArgs(call.args)} />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: AppTheme.neutral_5, borderRadius: Radius.S },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S, padding: Spacing.S },
  label: { flex: 1 },
  content: { gap: Spacing.S, padding: Spacing.S, borderTopWidth: 1, borderTopColor: AppTheme.neutral_4 },
})
