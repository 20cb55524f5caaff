import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ClarificationQuestion } from '../model/approval'
import { AnswerField } from './AnswerField'
import { formatAmount, toDigits } from './fieldRules'

type Props = {
  question: ClarificationQuestion
  value: string
  onChange: (text: string) => void
  onBlur: () => void
}

type Kind = NonNullable<ClarificationQuestion['inputType']>
const kinds: Partial<Record<Kind, Partial<ComponentProps<typeof AnswerField>>>> = {
  amount: { keyboardType: 'number-pad', clean: toDigits, show: formatAmount },
  email: { keyboardType: 'email-address', autoCapitalize: 'none' },
  long_text: { areaText: true },
}

/** A text field for the question's `inputType`, with a character counter if the length is limited. */
export function FreeTextInput({ question, value, onChange, onBlur }: Props) {
  const { inputType = 'text', maxLength } = question
  const kind = kinds[inputType]
  const length = (kind?.show?.(value) ?? value).length
  return (
    <View>
      <AnswerField
        {...kind}
        accessibilityLabel={question.question}
        maxLength={maxLength}
        value={value}
        onChange={onChange}
        onBlur={onBlur}
      />
      {maxLength ? (
        <BaseText
          textColor={length >= maxLength ? Colors.error : Colors.grey_05}
          style={styles.counter}
        >{`${length}/${maxLength}`}</BaseText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ counter: { marginTop: Spacing.XXS, textAlign: 'right' } })
