import { type CheckListProps, CheckListSheet } from './CheckListSheet'

type Props = CheckListProps<number> & { services: readonly { name: string }[] }

/** What is chosen are places in the list of services. */
export const ExpenseServiceTypesSheet = ({ services, ...props }: Props) => (
  <CheckListSheet
    {...props}
    isLined
    txTitle="expense.serviceType"
    options={services.map(({ name }, value) => ({ value, label: name }))}
  />
)
