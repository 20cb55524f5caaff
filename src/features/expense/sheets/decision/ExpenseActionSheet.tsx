import { Animated } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { DecisionNote } from '@/overlays/sheets/DecisionNote'
import type { TransactionAction } from '../../model/records'
import { DelegateSearchView } from './DelegateSearchView'

export type ExpenseActionSheetProps = {
  actionType: TransactionAction
  /** The id of the transaction. */
  taskId: number
  /** `delegateToDomain` is the account name of the selected colleague, set only for a delegation. */
  onSubmit: (note: string, delegateToDomain?: string) => void
}

type Props = ExpenseActionSheetProps & { maxHeightAnimated?: MaxHeightAnimated }

const COLORS = { approve: AppTheme.green, reject: AppTheme.red, delegate: AppTheme.gold }

/** Approves, rejects or delegates an expense with only a note, and a colleague for a delegation. */
export function ExpenseActionSheet({ actionType, onSubmit, maxHeightAnimated }: Props) {
  const { bottom } = useCustomInset()
  const isDelegation = actionType === 'delegate'
  const actionName = translate('expense.transactionAction', { context: actionType })
  return (
    <Animated.View
      style={{
        maxHeight: maxHeightAnimated,
        height: isDelegation ? 0.47 * deviceHeight : undefined,
        paddingTop: Spacing.L,
        paddingBottom: Math.max(Spacing.L, bottom),
      }}
    >
      <DecisionNote
        txKey="expense.actionMessageForm"
        tOption={{ actionName }}
        boldWords={[actionName]}
        color={COLORS[actionType]}
        Delegates={isDelegation ? DelegateSearchView : undefined}
        onSubmit={onSubmit}
      />
    </Animated.View>
  )
}
