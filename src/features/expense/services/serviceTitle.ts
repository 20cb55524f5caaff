import type { Transaction } from '../model/TransactionModel'

type Billed = Pick<Transaction, 'serviceType' | 'parentServiceType'>

/** The service with its group, as far as they have names in that language. */
export const serviceTitle = ({ parentServiceType, serviceType }: Billed, lang: string) =>
  [parentServiceType, serviceType]
    .map(({ multilangInfo }) => multilangInfo[lang]?.name)
    .filter(Boolean)
    .join('/')
