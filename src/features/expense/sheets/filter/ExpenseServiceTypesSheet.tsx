import { observer } from 'mobx-react-lite'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { Load } from '@/foundation/state/Load'
import { type CheckListProps, CheckListSheet } from './CheckListSheet'

type Props = CheckListProps<number> & { services: readonly { name: string }[]; load: Load }

const service = <Skeleton width={deviceWidth - 2 * Spacing.L} height={20} />

/** The selected values are indexes of `services`. */
export const ExpenseServiceTypesSheet = observer(({ services, load, ...props }: Props) => (
  <CheckListSheet
    {...props}
    isLined
    txTitle="expense.serviceType"
    options={services.map(({ name }, value) => ({ value, label: name }))}
  >
    {load.isWaiting ? <Skeleton.List amount={4} template={service} containerStyle={PADDED} /> : null}
    {load.isFailed ? <LoadFailure onRetry={load.refresh} style={PADDED} /> : null}
  </CheckListSheet>
))

const PADDED = { padding: Spacing.L }
