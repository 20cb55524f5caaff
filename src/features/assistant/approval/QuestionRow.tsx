import { memo, type Ref } from 'react'
import { View } from 'react-native'
import { FormDateSelection } from '@/design-system/inputs/FormDateSelection'
import { BaseText } from '@/design-system/text/BaseText'
import { ErrorText } from '@/design-system/text/ErrorText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ClarificationQuestion } from '../model/approval'
import { hasOptions, isAnswered, takesText } from './answers'
import { FreeTextInput } from './FreeTextInput'
import { DISPLAY_DATE_FORMAT } from './fieldRules'
import { OptionsGroup } from './OptionsGroup'

export type QuestionRowProps = {
  ref?: Ref<View>
  question: ClarificationQuestion
  selected: string[]
  custom: string
  errorMessage?: string
  minDate?: string
  maxDate?: string
  /** The question is a row of a table and takes exactly one option. */
  isStatusRow: boolean
  compactOptions: boolean
  isLast: boolean
  isRequired: boolean
  onPressOption: (question: ClarificationQuestion, label: string) => void
  onChangeCustom: (question: ClarificationQuestion, text: string) => void
  onBlur: (question: ClarificationQuestion) => void
}

/** Returns the "(optional)" mark, unless the question's own text already contains the word. */
function optionalMark({ question, optional }: ClarificationQuestion) {
  const mark = translate('copilot.approval_optional')
  const word = mark.replace(/[()（）]/g, '').trim()
  return optional && !question.toLowerCase().includes(word.toLowerCase()) ? ` ${mark}` : ''
}

/** One question with its options or its field. */
export const QuestionRow = memo(function QuestionRow(props: QuestionRowProps) {
  const { ref, question, selected, custom, errorMessage, isStatusRow, compactOptions, isRequired } = props
  const { header } = question
  const offersChoices = hasOptions(question)
  const change = (text: string) => props.onChangeCustom(question, text)
  const blur = () => props.onBlur(question)
  const headerLine = header ? <BaseText textColor={Colors.grey_05}>{header}</BaseText> : null

  return (
    <View
      ref={ref}
      testID="question-row"
      style={[
        styles.row,
        compactOptions && styles.compact,
        offersChoices && isAnswered(question, selected, custom) && styles.answered,
        !props.isLast && styles.divided,
      ]}
    >
      <View style={styles.texts}>
        {isStatusRow ? null : headerLine}
        <BaseText variant="subtitle2" fontStyle="semi-bold">
          {question.question}
          {isRequired ? (
            <BaseText variant="subtitle2" textColor={Colors.error}>
              {' *'}
            </BaseText>
          ) : (
            <BaseText variant="subtitle2" textColor={Colors.grey_05}>
              {optionalMark(question)}
            </BaseText>
          )}
        </BaseText>
        {isStatusRow && header !== question.question ? headerLine : null}
      </View>
      {offersChoices ? (
        <OptionsGroup
          question={question}
          selected={selected}
          compact={compactOptions}
          onPressOption={props.onPressOption}
        />
      ) : null}
      {!offersChoices && question.inputType === 'date' ? (
        <FormDateSelection
          disableDefaultMinDate
          displayFormat={DISPLAY_DATE_FORMAT}
          placeholder={translate('copilot.approval_select_date')}
          value={custom}
          minDate={props.minDate}
          maxDate={props.maxDate}
          inputStyle={styles.date}
          onChange={(day) => {
            change(day)
            blur()
          }}
        />
      ) : takesText(question) ? (
        <FreeTextInput question={question} value={custom} onChange={change} onBlur={blur} />
      ) : null}
      {errorMessage ? <ErrorText textColor={Colors.error}>{errorMessage}</ErrorText> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { gap: Spacing.S, paddingVertical: Spacing.L, paddingHorizontal: Spacing.L },
  compact: { gap: Spacing.XS, paddingVertical: Spacing.M },
  answered: { backgroundColor: Colors.orange_10 },
  divided: { borderBottomWidth: 1, borderBottomColor: AppTheme.neutral_4 },
  texts: { gap: Spacing.XXXS },
  date: { borderRadius: Radius.S },
})
