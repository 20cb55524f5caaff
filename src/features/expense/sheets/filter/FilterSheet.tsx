import { observer } from 'mobx-react-lite'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useStores } from '@/foundation/state/useStores'
import { StackedSheet, type StackedSheetRef } from '@/overlays/stack/StackedSheet'
import { dismissSheetStack } from '@/overlays/stack/sheetStack'
import type { ExpenseStatus } from '../../model/records'
import { SearchColleagueSheet } from '../SearchColleagueSheet'
import { ExpenseFilterSheet } from './ExpenseFilterSheet'
import { ExpenseServiceTypesSheet } from './ExpenseServiceTypesSheet'
import { TransactionStatusSheet } from './TransactionStatusSheet'

type Draft = {
  transactionStatus: ExpenseStatus[]
  /** Indexes in the list of services. */
  serviceTypesIndex: number[]
  /** Account names. */
  transactionOwner: string[]
}
const NOTHING: Draft = { transactionStatus: [], serviceTypesIndex: [], transactionOwner: [] }

const holdsSame = (some: readonly string[], others: readonly string[]) =>
  [...some].sort().join() === [...others].sort().join()

export type FilterSheetRef = { present(): void; dismiss(): void }
type Props = { ref: Ref<FilterSheetRef>; onSheetChange?: (index: number) => void }

/** Filters the transactions by status, service and owner. Nothing takes effect before Apply. */
export const FilterSheet = observer(function FilterSheet({ ref, onSheetChange }: Props) {
  const { expenseStore, userStore } = useStores()
  const [draft, setDraft] = useState(NOTHING)
  const menu = useRef<StackedSheetRef>(null)
  const status = useRef<StackedSheetRef>(null)
  const services = useRef<StackedSheetRef>(null)
  const owners = useRef<StackedSheetRef>(null)
  const { transactionStatus, serviceTypesIndex, transactionOwner } = draft

  useImperativeHandle(ref, () => ({
    present() {
      setDraft({
        transactionStatus: expenseStore.statusSelected.slice(),
        serviceTypesIndex: expenseStore.indexSelectedServiceTypes,
        transactionOwner: [...expenseStore.ownerList],
      })
      menu.current?.present()
    },
    dismiss: dismissSheetStack,
  }))

  /** For the back button of a criterion's sheet: keeps its selection in the draft. */
  const keep = (sheet: typeof menu, chosen: Partial<Draft>) => {
    setDraft((held) => ({ ...held, ...chosen }))
    sheet.current?.dismiss()
  }
  /** For all Apply buttons. `chosen` is the selection of a criterion's sheet, if Apply was pressed there. */
  const apply = (chosen: Partial<Draft> = draft) => {
    const next = { ...draft, ...chosen }
    // Apply in the menu or in the owner sheet turns off the chip for the user's own transactions, even if no
    // owner is selected. Apply in another sheet does so only if the selected owners have changed.
    if (chosen.transactionOwner || !holdsSame(next.transactionOwner, expenseStore.ownerList)) {
      expenseStore.updateOwnerListFilteR(next.transactionOwner)
    }
    expenseStore.changeServiceFilterByIndex(next.serviceTypesIndex)
    // This also loads the transactions, so it comes last.
    void expenseStore.changeStatusFilter(next.transactionStatus)
    dismissSheetStack()
  }
  const ownersOf = (people: { domain: string }[]) => ({
    transactionOwner: people.map(({ domain }) => domain),
  })

  return (
    <>
      <StackedSheet ref={menu} onChange={onSheetChange}>
        {() => (
          <ExpenseFilterSheet
            badgeStatus={transactionStatus.length}
            badgeService={serviceTypesIndex.length}
            badgeOwnerList={transactionOwner.length}
            onPressTransaction={() => status.current?.present()}
            onPressServiceTypes={() => services.current?.present()}
            onPressOwner={() => owners.current?.present()}
            onResetFilter={() => setDraft(NOTHING)}
            onApply={() => apply()}
          />
        )}
      </StackedSheet>
      <StackedSheet ref={status} drag="none">
        {() => (
          <TransactionStatusSheet
            initData={transactionStatus}
            onApply={(chosen) => apply({ transactionStatus: chosen })}
            onClose={(chosen) => keep(status, { transactionStatus: chosen })}
          />
        )}
      </StackedSheet>
      <StackedSheet ref={services} drag="none">
        {() => (
          <ExpenseServiceTypesSheet
            services={expenseStore.serviceTypes.map(({ multilangInfo }) => ({
              name: multilangInfo[userStore.setting.appLang]?.name || 'N/A',
            }))}
            load={expenseStore.servicesLoad}
            initData={serviceTypesIndex}
            onApply={(chosen) => apply({ serviceTypesIndex: chosen })}
            onClose={(chosen) => keep(services, { serviceTypesIndex: chosen })}
          />
        )}
      </StackedSheet>
      <StackedSheet ref={owners} drag="none" height={deviceHeight * 0.9}>
        {() => (
          <SearchColleagueSheet
            isMultiSelect
            txTitle="expense.transactionOwner"
            initData={transactionOwner}
            onConfirm={(people) => apply(ownersOf(people))}
            onClose={(people) => keep(owners, ownersOf(people))}
          />
        )}
      </StackedSheet>
    </>
  )
})
