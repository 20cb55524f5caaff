import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { device } from '@/platform/device'
import type { ApprovalAction, ApprovalActionDetails } from '../model/approval'
import { BoldMarkupText } from './BoldMarkupText'
import { formatDetailValue, getActionFilePath, getArgRows, toWords } from './fieldRules'

const TITLES: Record<string, TextKey | undefined> = {
  write_file: 'copilot.approval_write_file_title',
  edit_file: 'copilot.approval_edit_file_title',
}

const titleOf = ({ name, details }: ApprovalAction) =>
  details?.title || translate(TITLES[name] ?? 'copilot.approval_generic_title')

function RowsDetails({ rows = [], note }: ApprovalActionDetails) {
  const filled = rows.filter(({ value }) => value)
  return (
    <>
      {filled.length ? (
        <View style={styles.box}>
          {filled.map(({ label, value }, index) => (
            <View key={index} style={[styles.row, index > 0 && styles.divided]}>
              <BaseText variant="subtitle2" textColor={Colors.grey_05} style={styles.label}>
                {label}
              </BaseText>
              <BaseText variant="subtitle2" fontStyle="medium" style={styles.value}>
                {formatDetailValue(value)}
              </BaseText>
            </View>
          ))}
        </View>
      ) : null}
      {note ? (
        <View style={styles.note}>
          <BoldMarkupText>{note}</BoldMarkupText>
        </View>
      ) : null}
    </>
  )
}

function DescriptionBody({ action }: { action: ApprovalAction }) {
  const path = getActionFilePath(action)
  const description = String(action.description ?? '').trim()
  const hasTitle = action.details?.title || TITLES[action.name]
  if (path && hasTitle) {
    return (
      <BaseText textColor={Colors.grey_05} style={styles.path}>
        {path}
      </BaseText>
    )
  }
  if (description && !path) return <BoldMarkupText variant="subtitle2">{description}</BoldMarkupText>
  // The history stores no details, and users must see what they approve.
  return (
    <>
      {hasTitle ? null : <BaseText variant="subtitle2">{toWords(action.name)}</BaseText>}
      <RowsDetails rows={getArgRows(action.args)} />
    </>
  )
}

const hasRowsView = ({ kind, rows, note }: ApprovalActionDetails) =>
  kind === 'account_change' || Boolean(rows?.length || note)

/** Describes what one action would do. */
export const ApprovalActionBody = ({ action }: { action: ApprovalAction }) => (
  <View style={styles.column} testID="approval-action">
    <BaseText variant="subtitle1" fontStyle="semi-bold">
      {titleOf(action)}
    </BaseText>
    {action.details && hasRowsView(action.details) ? (
      <RowsDetails {...action.details} />
    ) : (
      <DescriptionBody action={action} />
    )}
  </View>
)

const styles = StyleSheet.create({
  column: { gap: Spacing.XS },
  box: { borderWidth: 1, borderColor: AppTheme.neutral_5, borderRadius: Radius.S },
  row: { flexDirection: 'row', gap: Spacing.XS, padding: Spacing.M },
  divided: { borderTopWidth: 1, borderTopColor: AppTheme.neutral_4 },
  // Without `minWidth: 0` a long URL would overflow the sheet, and the user must see everything they approve.
  label: { flex: 2, minWidth: 0 },
  value: { flex: 3, minWidth: 0, textAlign: 'right' },
  note: { padding: Spacing.M, borderRadius: Radius.S, backgroundColor: AppTheme.neutral_3 },
  path: { fontFamily: device.platform === 'ios' ? 'Menlo' : 'monospace' },
})
