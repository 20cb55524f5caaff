import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { TransactionOverview } from '../../components/TransactionOverview'
import type { Transaction } from '../../model/TransactionModel'
import { serviceTitle } from '../../services/serviceTitle'

/** A transaction in the list. Observes only its own record, so a change re-renders no other card. */
export const TransactionCard = observer(function TransactionCard({
  transaction,
}: {
  transaction: Transaction
}) {
  const lang = useLanguage()
  const { id, serviceType, userOwner, pic } = transaction
  return (
    <TransactionOverview
      transNum={`#${id}`}
      status={transaction.status}
      avatar={serviceType.thumbnail}
      serviceName={serviceTitle(transaction, lang)}
      displayName={userOwner.displayName}
      allocateQuota={transaction.totalQuotaFormatted}
      usageAmount={transaction.usageAmountFormatted}
      approver={pic.displayName}
      isWaitingForMe={transaction.isWaitingForYou}
      dueDate={transaction.expiredFormatted}
      isEarlyExpired={transaction.isEarlyExpired}
      onPress={() => navigate('transactionDetail', { id, initData: getSnapshot(transaction) })}
    />
  )
})
