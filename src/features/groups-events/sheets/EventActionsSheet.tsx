import { View } from 'react-native'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { EventAction } from '../api/EventApi'
import { EVENT_ANSWERS } from '../model/eventAnswers'

export type EventActionsSheetProps = {
  currentStatus?: string
  onChooseAction: (action: EventAction) => void
}

/** The answers to an invitation. */
export function EventActionsSheet({ currentStatus, onChooseAction }: EventActionsSheetProps) {
  const { bottom } = useCustomInset()
  const choose = (action: EventAction) => {
    hideBottomSheet()
    runAfterInteractions(() => onChooseAction(action))
  }
  return (
    <View accessibilityRole="radiogroup" style={[styles.sheet, { paddingBottom: bottom }]}>
      {EVENT_ANSWERS.map(({ action, status, title }, index) => (
        <RadioButton
          key={action}
          title={translate(title)}
          selected={status === currentStatus}
          containerStyle={[styles.row, index > 0 && styles.line]}
          onPress={() => choose(action)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: Spacing.L, paddingTop: Spacing.L },
  row: { paddingBottom: Spacing.L },
  line: { paddingTop: Spacing.L, borderTopWidth: 0.5, borderTopColor: Colors.grey_10 },
})
