import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { Button } from '@/design-system/buttons/Button'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { DelegateIcon } from '@/design-system/icons/DelegateIcon'
import { fittedSize } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useBottomCover } from '@/overlays/hosts/bottomCovers'
import { stylesGlobal } from '@/overlays/sheets/stylesGlobal'
import { useTransactionDetail } from './useTransactionDetail'

const ICON = { width: 16 }

const Approve = () => <CheckIcon {...ICON} color={useTheme().green} />
const Reject = () => <CloseOutlinedIcon {...ICON} color={useTheme().red} />
const Delegate = () => <DelegateIcon {...ICON} color={useTheme().gold} />

const DECISIONS = [
  {
    flag: 'isShowApprove',
    label: 'general.approve',
    Leading: Approve,
    color: 'green',
    fill: 'green_1',
    form: 'expenseApproveForm',
  },
  {
    flag: 'isShowReject',
    label: 'general.reject',
    Leading: Reject,
    color: 'red',
    fill: 'red_1',
    form: 'expenseRejectForm',
  },
  {
    flag: 'isShowDelegate',
    label: 'general.delegate',
    Leading: Delegate,
    color: 'gold',
    fill: 'gold_1',
    form: 'expenseDelegateForm',
  },
] as const

type Props = { sharedHeightBottomActions: SharedValue<number> }

/** Buttons for the actions that the user may take on the transaction. The bar covers the end of the page. */
export const DecisionBar = observer(function DecisionBar({ sharedHeightBottomActions }: Props) {
  const theme = useTheme()
  const cover = useBottomCover()
  const transaction = useTransactionDetail()?.transactionInfo
  const offered = DECISIONS.filter(({ flag }) => transaction?.[flag])
  if (!transaction || offered.length === 0) return null
  return (
    <View
      style={[styles.bar, stylesGlobal.paddingBottomWithInset]}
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
          labelStyle={[styles.label, { color: theme[color] }]}
          style={[styles.button, { backgroundColor: theme[fill] }]}
          onPress={() => navigate(form, { id: transaction.id })}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  // Three long labels must fit next to each other.
  label: { marginLeft: -6, fontSize: fittedSize(13) },
  button: { flexBasis: 'auto' },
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
    _web: { backgroundColor: 'rgba(255, 255, 255, 0.7)', backdropFilter: 'blur(10px)' },
  },
})
