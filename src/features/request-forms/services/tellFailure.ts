import { translate } from '@/design-system/text/translate'
import { showActionStatus, showSnackBar } from '@/overlays/hosts/calls'

/** A form that could not be sent stays as it is. Whoever has left it hears of that where they are. */
export function tellFailure(isStillHere?: () => boolean) {
  if (isStillHere?.()) showActionStatus({ status: 'fail', description: translate('work.somethingWentWrong') })
  else showSnackBar({ txMessage: 'work.somethingWentWrong' })
}
