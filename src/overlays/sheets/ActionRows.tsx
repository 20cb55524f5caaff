import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import { hideBottomSheet, leaveSheetFor } from '../hosts/calls'

export type ActionRow = {
  label: TextKey
  Icon?: IconComponent
  /** In place of the icon. */
  picture?: ReactNode
  isChosen?: boolean
  /** For actions that cannot be undone, such as deleting. */
  isDanger?: boolean
  /** Dimmed and not pressable. */
  isDisabled?: boolean
  testID?: string
  /** Overrides the `wait` of the sheet. */
  wait?: number
  /** Runs after the sheet has closed, unless the user has left the screen by then. */
  onPress: () => void
}

type Props = {
  rows: readonly (ActionRow | false | null | undefined)[]
  /** Milliseconds until `onPress` runs. Use 0 only if it neither opens nor leaves a screen or sheet. */
  wait?: number
  /** Called immediately on press. */
  onChoose?: () => void
  /** Shows lines between the rows. */
  isLined?: boolean
  header?: ReactNode
  footer?: ReactNode
}

/** Content of a sheet with a list of actions. Pressing a row closes the sheet and runs its action. */
export function ActionRows({ rows, wait, onChoose, isLined = false, header, footer }: Props) {
  const { bottom } = useCustomInset()
  const { primary } = useTheme()
  const choose = (next: () => void, pause = wait) => {
    onChoose?.()
    if (pause !== 0) return leaveSheetFor(next, pause)
    hideBottomSheet()
    next()
  }
  return (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.sheet}
      contentContainerStyle={{ paddingBottom: Math.max(bottom, Spacing.S) }}
    >
      {header}
      {rows
        .filter((row) => !!row)
        .map(({ label, Icon, picture, isChosen, isDisabled, testID, ...row }, index) => {
          const color = row.isDanger ? AppTheme.character_danger : Colors.black_03
          return (
            <Touchable
              key={label}
              testID={testID}
              accessibilityState={isChosen === undefined ? undefined : { selected: isChosen }}
              disabled={isDisabled}
              style={[styles.row, isLined && index > 0 && styles.line, isDisabled && styles.dimmed]}
              onPress={() => choose(row.onPress, row.wait)}
            >
              {picture ??
                (Icon ? (
                  <View style={styles.icon}>
                    <Icon width={22} color={color} />
                  </View>
                ) : null)}
              <BaseText
                variant="subtitle2"
                fontStyle="medium"
                textColor={color}
                multilangKey={label}
                style={styles.label}
              />
              {isChosen ? <CheckIcon width={20} height={20} color={primary} /> : null}
            </Touchable>
          )
        })}
      {footer}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.L,
  },
  line: { borderTopWidth: 0.5, borderTopColor: Colors.grey_10 },
  dimmed: { opacity: 0.5 },
  icon: { width: 24, alignItems: 'center' },
  label: { flex: 1 },
})
