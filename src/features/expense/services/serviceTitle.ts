import type { Transaction } from '../model/TransactionModel'

type Billed = Pick<Transaction, 'serviceType' | 'parentServiceType'>

/** The names of the service's group and the service, without those that have none in this language. */
export const serviceTitle = ({ parentServiceType, serviceType }: Billed, lang: string) =>
  [parentServiceType, serviceType]
    .map(({ multilangInfo }) => multilangInfo[lang]?.name)
    .filter(Boolean)
    .join('/')
