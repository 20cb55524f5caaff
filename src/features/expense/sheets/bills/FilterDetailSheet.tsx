import { observer } from 'mobx-react-lite'
import { type Ref, type RefObject, useImperativeHandle, useRef } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { StackedSheet, type StackedSheetRef } from '@/overlays/stack/StackedSheet'
import { dismissSheetStack } from '@/overlays/stack/sheetStack'
import { ExpenseServiceTypesSheet as ExpenseServiceTypesDetailSheet } from '../filter/ExpenseServiceTypesSheet'
import { ExpenseAmountDetailSheet } from './ExpenseAmountDetailSheet'
import { ExpenseBillDateDetailSheet } from './ExpenseBillDateDetailSheet'
import { ExpenseFilterDetailSheet } from './ExpenseFilterDetailSheet'

export type FilterDetailSheetRef = { present(): void }
type Props = { ref: Ref<FilterDetailSheetRef>; transactionId: number }

/**
 * Filters the bills of a transaction by service, date and amount. A choice takes effect with the next
 * request.
 */
export const FilterDetailSheet = observer(function FilterDetailSheet({ ref, transactionId }: Props) {
  const { expenseStore, userStore } = useStores()
  const menu = useRef<StackedSheetRef>(null)
  const services = useRef<StackedSheetRef>(null)
  const billDate = useRef<StackedSheetRef>(null)
  const amount = useRef<StackedSheetRef>(null)
  useImperativeHandle(ref, () => ({ present: () => menu.current?.present() }))

  const detail = expenseStore.transactionDetailById(transactionId)
  if (!detail) return null
  const { billStartTime, billEndTime, minTotalAmount, maxTotalAmount, roundTotalUseAmount } = detail

  /** For the Apply buttons: reloads the list and closes all sheets. */
  const applying =
    <Values extends unknown[]>(load: (...values: Values) => unknown) =>
    (...values: Values) => {
      void load(...values)
      dismissSheetStack()
    }
  /** For the back buttons: stores the choice without reloading the list. */
  const keeping =
    <Values extends unknown[]>(
      sheet: RefObject<StackedSheetRef | null>,
      store: (...values: Values) => void,
    ) =>
    (...values: Values) => {
      store(...values)
      sheet.current?.dismiss()
    }
  return (
    <>
      <StackedSheet ref={menu}>
        {() => (
          <ExpenseFilterDetailSheet
            badgeService={detail.serviceSelectedDetail.size}
            badgeBillDate={billStartTime ? 1 : 0}
            badgeTotalAmount={detail.isAmountNarrowed ? 1 : 0}
            onPressService={() => services.current?.present()}
            onPressBillDate={() => billDate.current?.present()}
            onPressAmount={() => amount.current?.present()}
            onResetFilter={detail.onResetFilter}
            onApply={applying(detail.fetchChildTransaction)}
          />
        )}
      </StackedSheet>
      <StackedSheet ref={services} drag="handle">
        {() => (
          <ExpenseServiceTypesDetailSheet
            services={detail.serviceTypesDetail.map(({ multilangInfo }) => ({
              name: multilangInfo[userStore.setting.appLang]?.name || 'N/A',
            }))}
            load={detail.servicesLoad}
            initData={detail.indexSelectedServiceTypesDetail}
            onApply={applying(detail.filterByServiceDetail)}
            onClose={keeping(services, detail.changeServiceFilterDetailByIndex)}
          />
        )}
      </StackedSheet>
      <StackedSheet ref={billDate} drag="handle">
        {() => (
          <ExpenseBillDateDetailSheet
            initialStartDate={billStartTime}
            initialEndDate={billEndTime}
            onApply={applying(detail.filterByBillTimeRange)}
            onClose={keeping(billDate, detail.setBillTimeRange)}
          />
        )}
      </StackedSheet>
      <StackedSheet ref={amount} drag="handle">
        {() => (
          <ExpenseAmountDetailSheet
            initialMinValue={minTotalAmount ?? 0}
            initialMaxValue={maxTotalAmount ?? roundTotalUseAmount}
            maxValueSlider={roundTotalUseAmount}
            onApply={applying(detail.filterByTotalAmountRange)}
            onClose={keeping(amount, detail.setTotalAmountRange)}
          />
        )}
      </StackedSheet>
    </>
  )
})
