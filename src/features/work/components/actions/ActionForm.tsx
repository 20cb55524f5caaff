import { AppState, View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { emitDoneActionTask } from '@/foundation/events/emitDoneActionTask'
import { openUrl } from '@/platform/open-url'
import type { TaskRecord } from '../../model/TaskRecord'
import { type ActionCode, type BarSlot, isLocked } from '../../services/offeredActions'
import { CommentCount } from '../parts/CommentCount'
import { ActionItem } from './ActionItem'

type ActionFormProps = {
  task: TaskRecord
  slots: BarSlot[]
  /** The actions in progress. */
  running?: readonly ActionCode[]
  onAction: (action: ActionCode) => void
  /** Called for a press on the number of comments. */
  onPress?: () => void
}

/** Opens the system in which the task is done, and reloads the tasks when the user returns from there. */
function doOutside(task: TaskRecord) {
  void openUrl(task.SeeDetail?.Value ?? '').catch(() => undefined)
  const returns = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return
    returns.remove()
    void emitDoneActionTask()
  })
}

/** The action bar below a task that the user can act on. */
export function ActionForm({ task, slots, running = [], onAction, onPress }: ActionFormProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.comments}>
        <CommentCount count={task.taskHistories?.length ?? 0} color={AppTheme.neutral_7} onPress={onPress} />
      </View>
      {slots.map((slot) =>
        typeof slot === 'number' ? (
          <View key="room" style={{ flex: slot }} />
        ) : (
          <ActionItem
            key={slot}
            action={slot}
            isLoading={running.some((action) => action === slot)}
            // Allow one action at a time: two could contradict each other.
            isLocked={isLocked(task, slot) || (running.length > 0 && slot !== 'DO_TASK')}
            onPress={() => (slot === 'DO_TASK' ? doOutside(task) : onAction(slot))}
          />
        ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacing.XXS,
    // The height of the buttons, even if there are none.
    minHeight: 48,
    borderTopWidth: 0.5,
    borderTopColor: AppTheme.neutral_5,
  },
  comments: { flexGrow: 1, flexDirection: 'row' },
})
