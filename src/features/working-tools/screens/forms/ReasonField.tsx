import { useFormContext } from 'react-hook-form'
import { translate } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { FormSelectField } from '@/overlays/form/FormSelectField'
import type { Reason, RequestForm } from '../../model/requestForm'
import { required } from './AssetRequestForm'

type Props = {
  reasons: Reason[]
  /** The translation key of the reasons. The type of a reason is the context. */
  txReason: TextKey
}

/** The drop-down for the reason of a request. */
export const ReasonField = ({ reasons, txReason }: Props) => (
  <FormSelectField
    isRequired
    control={useFormContext<RequestForm>().control}
    name="reason"
    rules={required}
    title="workingTool.reason"
    placeholder="workingTool.chooseReason"
    items={reasons}
    id={({ id }) => id}
    label={({ type }) => translate(txReason, { context: type })}
  />
)
