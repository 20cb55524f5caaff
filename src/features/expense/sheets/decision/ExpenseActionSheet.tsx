import { useState } from 'react'
import { View } from 'react-native'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import type { UserOverviewRecord } from '@/features/profiles'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { Animated } from '@/overlays/hosts/motion'
import { NoteRow } from '@/overlays/sheets/NoteRow'
import type { TransactionAction } from '../../model/records'
import { DelegateSearchView } from './DelegateSearchView'

export type ExpenseActionSheetProps = {
  actionType: TransactionAction
  /** Of the transaction. */
  taskId: number
  /** The account of a colleague comes with a delegation alone. */
  onSubmit: (note: string, delegateToDomain?: string) => void
}

type Props = ExpenseActionSheetProps & { maxHeightAnimated?: MaxHeightAnimated }

const COLORS = { approve: 'green', reject: 'red', delegate: 'gold' } as const

/** The short way to decide on an expense: a note, and for a delegation who takes over. */
export function ExpenseActionSheet({ actionType, onSubmit, maxHeightAnimated }: Props) {
  const theme = useTheme()
  const { bottom } = useCustomInset()
  const [note, setNote] = useState('')
  const [colleague, setColleague] = useState<UserOverviewRecord>()
  const field = useRefTextInput()
  const isDelegation = actionType === 'delegate'
  const actionName = translate('expense.transactionAction', { context: actionType })
  return (
    <Animated.View
      style={{
        maxHeight: maxHeightAnimated,
        height: isDelegation ? 0.47 * deviceHeight : undefined,
        gap: Spacing.M,
        paddingTop: Spacing.L,
        paddingBottom: Math.max(Spacing.L, bottom),
      }}
    >
      <View style={styles.heading}>
        <TextHighlighter
          txKey="expense.actionMessageForm"
          tOption={{ actionName }}
          boldWords={[actionName]}
          highlightStyle={{ color: theme[COLORS[actionType]] }}
          style={styles.title}
        />
      </View>
      {isDelegation ? (
        <DelegateSearchView
          delegateUser={colleague}
          onSelectDelegateUser={setColleague}
          onSubmitEditing={() => field.current?.focus()}
        />
      ) : null}
      <NoteRow
        ref={field}
        autoFocus={!isDelegation}
        canSubmit={!isDelegation || Boolean(colleague)}
        onChange={setNote}
        onSubmit={() => onSubmit(note, colleague?.domain)}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: Spacing.L },
  title: { fontFamily: FontFamily.medium, fontSize: FontSize.MS },
})
