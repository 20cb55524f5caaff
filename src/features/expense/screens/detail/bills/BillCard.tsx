import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { translate } from '@/design-system/text/translate'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { BillOverview } from '../../../components/BillOverview'
import type { ChildTransaction } from '../../../model/ChildTransactionModel'

const MISSING = 'N/A'

/** A bill in the list. Observes only its own record, so a change re-renders no other card. */
export const BillCard = observer(function BillCard({
  bill,
  transactionId,
}: {
  bill: ChildTransaction
  transactionId: number
}) {
  const lang = useLanguage()
  const { id, service, actualUsagePurpose, budgetTypeSelect } = bill
  const open = useCallback(
    () => navigate('expenseActivityDetail', { billId: id, transactionId }),
    [id, transactionId],
  )
  return (
    <BillOverview
      transNum={`#${id}`}
      date={bill.billDateFormatted}
      avatar={service.thumbnail}
      serviceName={service.multiLang[lang]?.name}
      usagePurpose={actualUsagePurpose?.multiLang[lang]?.name || MISSING}
      budgetType={
        budgetTypeSelect
          ? translate('expense.budgetType', { context: budgetTypeSelect.typeCode, defaultValue: MISSING })
          : MISSING
      }
      desc={bill.descr ?? MISSING}
      isInCorrect={bill.billStatus === 'incorrect'}
      allocateQuota={bill.costFormatted}
      onPress={open}
    />
  )
})
