import { useForm, useWatch } from 'react-hook-form'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { AbsenceScreen, openedWithEarlier, type RequestProps } from '../components/absence/AbsenceScreen'
import { type AbsenceForm, openAbsence } from '../model/absence'
import { useMutateSubmitWfhForm } from '../queries/useMutateSubmitForm'
import { useRequestedDays } from '../queries/useRequestedDays'

function WFHRequestForm({ earlier, onSent }: RequestProps) {
  const form = useForm<AbsenceForm>({ mode: 'onChange', defaultValues: openAbsence(earlier) })
  const date = useWatch({ control: form.control, name: 'date' })
  const requested = useRequestedDays(date, undefined, (days) =>
    form.resetField('holidays', { defaultValue: days }),
  )
  const { mutateAsync } = useMutateSubmitWfhForm({ onSent, earlierId: earlier?.id })
  return (
    <AbsenceScreen testID={TestIDs.wfhRequest.screen} form={form} requested={requested} send={mutateAsync} />
  )
}

/** The form for a request to work from home. */
export default openedWithEarlier(WFHRequestForm)
