import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Switch } from '@/design-system/inputs/Switch'
import { TextInput } from '@/design-system/inputs/TextInput'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { ProgressInfoItem } from '../../components/activities/ProgressInfoItem'
import { NOTE_LENGTH } from '../../components/FormPage'
import type { BillDetail } from '../../model/BillDetailModel'
import { DropdownInput, RowItemInfo } from './RowItemInfo'

/** A bill, its comments, and the fields that the user can change. */
export const BillReview = observer(function BillReview({ bill }: { bill: BillDetail }) {
  const lang = useLanguage()
  const { service, asset, comments, currentUsagePurpose, currentBudgetTypeCode } = bill
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <UserAvatar size={56} source={{ uri: service.thumbnail }} />
        <BaseText variant="body1" style={styles.centred}>
          {`${service.multilangInfo[lang]?.name ?? ''} #${bill.id}`}
        </BaseText>
        <BaseText variant="h1" fontStyle="semi-bold">
          {`${bill.totalCostFormatted} `}
          <BaseText variant="subtitle1" style={styles.secondary}>
            {bill.currency}
          </BaseText>
        </BaseText>
      </View>
      {bill.descr ? <BaseText variant="body1">{bill.descr}</BaseText> : null}
      <RowItemInfo txTitle="expense.assetName" value={asset.name} />
      <RowItemInfo txTitle="expense.assetCode" value={asset.code} />
      <RowItemInfo txTitle="expense.billNumber" value={bill.billNumber} />
      <RowItemInfo txTitle="expense.billDate" value={bill.billDateFormatted} />
      <View style={[styles.group, styles.lineAbove]}>
        <RowItemInfo
          txTitle="expense.billStatus"
          value={
            <Switch
              accessibilityLabel={translate('expense.billStatus')}
              isActive={bill.currentStatus === 'correct'}
              onChange={bill.toggleCurrentStatus}
            />
          }
        />
        {currentUsagePurpose ? (
          <RowItemInfo
            txTitle="expense.usagePurpose"
            value={
              <DropdownInput
                label={currentUsagePurpose.multiLang[lang]?.name ?? ''}
                onPress={bill.openChooseUsagePurpose}
              />
            }
          />
        ) : null}
        {currentBudgetTypeCode ? (
          <RowItemInfo
            txTitle="expense.budgetAllocation"
            value={
              <DropdownInput
                label={translate('expense.budgetType', {
                  context: currentBudgetTypeCode,
                  defaultValue: bill.currentBudgetType?.name,
                })}
                onPress={bill.openChooseBudgetAllocate}
              />
            }
          />
        ) : null}
      </View>
      <View style={styles.group}>
        <BaseText
          variant="body1"
          fontStyle="semi-bold"
          multilangKey="orvex.post.totalComment"
          multilangOptions={{ count: comments.length }}
        />
        {comments.map(({ id, user, content, createdAtFormatted }) => (
          <ProgressInfoItem
            key={id}
            displayName={user.displayName}
            jobTitle={user.title ?? undefined}
            department={user.department}
            avatar={user.avatar}
            comment={content}
            date={createdAtFormatted}
          />
        ))}
      </View>
      <TextInput
        areaText
        label="general.note"
        maxLength={NOTE_LENGTH}
        initValue={bill.textComment}
        placeholder={translate('expense.billDetail.placeholderNoteInput')}
        onChangeText={bill.updateTextComment}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { gap: Spacing.L, padding: Spacing.L },
  top: { alignItems: 'center', gap: Spacing.XS },
  centred: { textAlign: 'center' },
  secondary: { color: AppTheme.character_secondary_2 },
  group: {
    gap: Spacing.L,
    paddingBottom: Spacing.L,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.conditional_button_divider,
  },
  lineAbove: {
    paddingTop: Spacing.L,
    borderTopWidth: 1,
    borderTopColor: AppTheme.conditional_button_divider,
  },
})
