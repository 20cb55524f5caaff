import { useEffect, useRef, useState } from 'react'
import { type ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CaretLeft } from '@/design-system/icons/CaretLeft'
import { CaretRight } from '@/design-system/icons/CaretRight'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useFirstTap } from '@/foundation/hooks/useFirstTap'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import { keyboard } from '@/platform/keyboard'
import { AnswerField } from './AnswerField'
import { hasOptions, takesText } from './answers'
import { CloseCross } from './CloseCross'
import { OptionCard } from './OptionCard'
import { type ClarificationSheetProps, useAnswers } from './useAnswers'

// Waits until the new page is shown and the keyboard has stopped moving.
const FOCUS_DELAY_MS = 300

/** Shows the assistant's questions one per page. */
export function ApprovalWizardSheet(
  props: ClarificationSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { primary } = useTheme()
  const { questions, onShown, onSubmit, maxHeightAnimated } = props
  const { bottom } = useCustomInset()
  const [page, setPage] = useState(0)
  const hasNavigated = useRef(false)
  const answersGiven = useRef(0)
  const field = useRefTextInput()
  const scroll = useRef<ScrollView>(null)
  const answers = useAnswers(props)
  useEffect(() => onShown?.(), [onShown])

  const question = questions[page]
  const isLast = page === questions.length - 1
  const isFree = !hasOptions(question)
  const showsField = takesText(question)
  const selected = answers.picks[question.id] ?? []
  const custom = answers.texts[question.id] ?? ''
  const isDone = answers.isDone(question)

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once per page
  useEffect(() => {
    if (!isFree || !hasNavigated.current) return
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS)
    return () => clearTimeout(timer)
  }, [page])

  const goTo = (target: number) => {
    if (target === page) return
    hasNavigated.current = true
    if (questions[target].options) keyboard.dismiss()
    scroll.current?.scrollTo({ y: 0, animated: false })
    setPage(target)
  }
  const goNext = () => {
    if (!isLast) {
      goTo(page + 1)
      return
    }
    keyboard.dismiss()
    hideBottomSheet()
    onSubmit(answers.build())
  }
  // Ignores the second tap of a double tap, which would answer the next question unread.
  const pressNext = useFirstTap(goNext, answersGiven)
  const pressSkip = useFirstTap(() => {
    answers.clear(question)
    goNext()
  }, answersGiven)

  const header = (
    <View style={styles.header}>
      <Chevron name="back" disabled={page === 0} onPress={() => goTo(page - 1)} />
      <BaseText
        variant="subtitle2"
        textColor={Colors.grey_05}
        multilangKey="copilot.approval_question_of"
        multilangOptions={{ current: page + 1, total: questions.length }}
      />
      <Chevron name="next" disabled={isLast} onPress={isDone ? pressNext : pressSkip} />
      <View style={styles.space} />
      <CloseCross />
    </View>
  )
  const footer = (
    <View style={styles.footer}>
      <View style={styles.dots}>
        {questions.map(({ id }, index) => (
          <View key={id} style={[styles.dot, index === page && { backgroundColor: primary }]} />
        ))}
      </View>
      <View style={styles.buttons}>
        <Button outline multilangLabel="copilot.approval_skip" onPress={pressSkip} />
        <Button
          multilangLabel={isLast ? 'copilot.approval_submit' : 'copilot.approval_next'}
          disabled={!isDone}
          onPress={pressNext}
        />
      </View>
    </View>
  )
  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      scrollRef={scroll}
      header={header}
      footer={footer}
      style={{ marginBottom: bottom }}
      bodyStyle={styles.body}
    >
      <View style={styles.texts}>
        {question.header ? <BaseText textColor={Colors.grey_05}>{question.header}</BaseText> : null}
        <BaseText variant="subtitle1" fontStyle="semi-bold">
          {question.question}
        </BaseText>
        {question.multiSelect ? (
          <BaseText
            textColor={Colors.grey_05}
            multilangKey="copilot.approval_selected_count"
            multilangOptions={{ count: selected.length }}
          />
        ) : null}
      </View>
      {question.options?.map(({ label, description }, index) => (
        <OptionCard
          key={`${question.id}-${index}`}
          index={index}
          label={label}
          description={description}
          selected={selected.includes(label)}
          isMultiSelect={Boolean(question.multiSelect)}
          onPress={() => {
            answersGiven.current++
            answers.pick(question, label)
          }}
        />
      ))}
      {showsField ? (
        <AnswerField
          ref={field}
          accessibilityLabel={question.question}
          hasPencil
          value={custom}
          onChange={(text) => {
            answersGiven.current++
            answers.write(question, text)
          }}
          returnKeyType={isLast ? 'done' : 'next'}
          submitBehavior="submit"
          // Browsers support only this older prop.
          blurOnSubmit={false}
          // The field calls `onChange` for the last key a moment after this event.
          onSubmitEditing={() => setTimeout(() => answers.isDone(question) && goNext())}
        />
      ) : null}
    </KeyboardAwareSheetLayout>
  )
}

type ChevronProps = { name: 'back' | 'next'; disabled: boolean; onPress: () => void }

function Chevron({ name, disabled, onPress }: ChevronProps) {
  const Caret = name === 'back' ? CaretLeft : CaretRight
  return (
    <Touchable
      hitSlop={8}
      disabled={disabled}
      accessibilityLabel={translate(name === 'back' ? 'general.back' : 'copilot.approval_next')}
      onPress={onPress}
    >
      <Caret height={14} color={disabled ? Colors.grey_11 : Colors.black_03} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingBottom: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
  space: { flex: 1 },
  body: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS },
  texts: { gap: Spacing.XXS, marginBottom: Spacing.XXS },
  footer: { gap: Spacing.M, paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.grey_10 },
  buttons: { flexDirection: 'row', gap: Spacing.M },
})
