import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { Button } from '@/design-system/buttons/Button'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { DelegateIcon } from '@/design-system/icons/DelegateIcon'
import { fittedSize } from '@/design-system/theme/scaling'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useBottomCover } from '@/overlays/hosts/bottomCovers'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { useTransactionDetail } from './useTransactionDetail'

const ICON = { width: 16 }

const Approve = () => <CheckIcon {...ICON} color={AppTheme.green} />
const Reject = () => <CloseOutlinedIcon {...ICON} color={AppTheme.red} />
const Delegate = () => <DelegateIcon {...ICON} color={AppTheme.gold} />

const DECISIONS = [
  {
    flag: 'isShowApprove',
    label: 'general.approve',
    Leading: Approve,
    color: AppTheme.green,
    fill: AppTheme.green_1,
    form: 'expenseApproveForm',
  },
  {
    flag: 'isShowReject',
    label: 'general.reject',
    Leading: Reject,
    color: AppTheme.red,
    fill: AppTheme.red_1,
    form: 'expenseRejectForm',
  },
  {
    flag: 'isShowDelegate',
    label: 'general.delegate',
    Leading: Delegate,
    color: AppTheme.gold,
    fill: AppTheme.gold_1,
    form: 'expenseDelegateForm',
  },
] as const

type Props = { sharedHeightBottomActions: SharedValue<number> }

/** Buttons for the actions that the user may take on the transaction. The bar covers the end of the page. */
export const DecisionBar = observer(function DecisionBar({ sharedHeightBottomActions }: Props) {
  const cover = useBottomCover()
  const footerSpace = useFooterSpace()
  const transaction = useTransactionDetail()?.transactionInfo
  const offered = DECISIONS.filter(({ flag }) => transaction?.[flag])
  if (!transaction || offered.length === 0) return null
  return (
    <View
      style={[styles.bar, footerSpace]}
      onLayout={(event) => {
        cover(event)
        sharedHeightBottomActions.value = event.nativeEvent.layout.height
      }}
    >
      {offered.map(({ label, Leading, color, fill, form }) => (
        <Button
          key={label}
          multilangLabel={label}
          Leading={Leading}
          labelStyle={[styles.label, { color }]}
          style={[styles.button, { backgroundColor: fill }]}
          onPress={() => navigate(form, { id: transaction.id })}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  // Three long labels must fit next to each other.
  label: { marginLeft: -6, fontSize: fittedSize(13) },
  // As wide as its label, with a share of the remaining room.
  button: { flex: -1, flexGrow: 1 },
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    gap: Spacing.L,
    paddingTop: Spacing.L,
    paddingHorizontal: Spacing.L,
    borderTopLeftRadius: Radius.M,
    borderTopRightRadius: Radius.M,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    ...inBrowser({ backgroundColor: 'rgba(255, 255, 255, 0.7)', backdropFilter: 'blur(10px)' }),
  },
})
