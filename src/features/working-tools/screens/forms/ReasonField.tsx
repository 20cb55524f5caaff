import { useFormContext } from 'react-hook-form'
import { translate } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { FormSelectField } from '@/overlays/form/FormSelectField'
import type { Reason, RequestForm } from '../../model/requestForm'
import { required } from './AssetRequestForm'

type Props = {
  reasons: Reason[]
  /** Names each reason by its type. */
  txReason: TextKey
}

/** Why something is asked for the assets. */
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
