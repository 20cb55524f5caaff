import { observer } from 'mobx-react-lite'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { goBack, replace } from '@/foundation/navigation/navigationService'
import type { TransactionDetail } from '../../model/TransactionDetailModel'

type Props = { detail?: TransactionDetail; testID: string }

/** Why a transaction cannot be shown, and who can help. */
export const TransactionError = observer(function TransactionError({ detail, testID }: Props) {
  const contactId = detail?.supportContactId
  const ways = {
    testID,
    onPrimaryBtnPress: goBack,
    txSubBtnLabel: 'general.supportContact',
    onSubBtnPress: contactId ? () => replace('supportContactDetail', { contactId }) : undefined,
  } as const
  return detail?.errorType === 'permission' ? (
    <ErrorView.PermissionDenied
      {...ways}
      lottieLoop={false}
      txTitle="wiki.document.errors.permission.title"
      txDesc="wiki.document.errors.permission.desc"
    />
  ) : (
    <ErrorView
      {...ways}
      txTitle="expense.messageError.notFound.title"
      txDesc="expense.messageError.notFound.desc"
    />
  )
})
