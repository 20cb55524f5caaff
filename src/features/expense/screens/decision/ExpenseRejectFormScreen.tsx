import { observer } from 'mobx-react-lite'
import { NOTE_LENGTH } from '../../components/FormPage'
import { DecisionFrame } from './DecisionFrame'
import { NoteField } from './NoteField'
import { useDecision } from './useDecision'

/** The form to reject an expense. */
export default observer(function ExpenseRejectFormScreen() {
  const decision = useDecision(() => ({ action: 'reject' }))
  return (
    <DecisionFrame action="reject" decision={decision}>
      <NoteField control={decision.form.control} maxLength={NOTE_LENGTH} onSubmit={decision.submit} />
    </DecisionFrame>
  )
})
