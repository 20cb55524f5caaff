import { observer } from 'mobx-react-lite'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { goBack, replace } from '@/foundation/navigation/navigationService'
import type { Load } from '@/foundation/state/Load'
import { isForbidden, supportContactOf } from '../../services/refusals'

type Props = {
  /** Undefined if the link has no transaction id, so that nothing was requested. */
  load?: Load
  testID: string
}

/**
 * Explains why a transaction or bill cannot be shown, and links to the support contact if the server names
 * one. Renders nothing until the request has failed.
 */
export const TransactionError = observer(function TransactionError({ load, testID }: Props) {
  if (load && (load.isAsking || !load.error)) return null
  const contactId = supportContactOf(load?.error)
  const ways = {
    testID,
    onPrimaryBtnPress: goBack,
    txSubBtnLabel: 'general.supportContact',
    onSubBtnPress: contactId ? () => replace('supportContactDetail', { contactId }) : undefined,
  } as const
  if (isForbidden(load?.error)) {
    return (
      <ErrorView.PermissionDenied
        {...ways}
        lottieLoop={false}
        txTitle="wiki.document.errors.permission.title"
        txDesc="wiki.document.errors.permission.desc"
      />
    )
  }
  return load?.isFailed ? (
    <CouldNotLoad {...ways} onRetry={load.refresh} />
  ) : (
    <ErrorView
      {...ways}
      txTitle="expense.messageError.notFound.title"
      txDesc="expense.messageError.notFound.desc"
    />
  )
})
