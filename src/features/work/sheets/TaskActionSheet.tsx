import { Animated } from 'react-native'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import type { NotedAction } from '../services/offeredActions'
import { CancelView } from './task-action/CancelView'
import { NoteView } from './task-action/NoteView'

export type TaskActionSheetProps = {
  actionType: NotedAction
  /** The number of the task that is shown to the user. */
  taskId: string
  initialNote?: string
  /** `delegateDomain` is the account name of the selected colleague, set only for a delegation. */
  onSubmit: (note: string, delegateDomain?: string) => void
}

type Props = TaskActionSheetProps & { maxHeightAnimated?: MaxHeightAnimated }

/** Asks for the note of an action and, for a delegation, for the colleague who takes over. */
export function TaskActionSheet({ maxHeightAnimated, ...props }: Props) {
  const { bottom } = useCustomInset()
  const View = props.actionType === 'CANCEL' ? CancelView : NoteView
  return (
    <Animated.View
      style={{
        maxHeight: maxHeightAnimated,
        height: props.actionType === 'DELEGATE' ? 0.47 * deviceHeight : undefined,
        paddingTop: Spacing.L,
        paddingBottom: Math.max(Spacing.L, bottom),
      }}
    >
      <View {...props} />
    </Animated.View>
  )
}
