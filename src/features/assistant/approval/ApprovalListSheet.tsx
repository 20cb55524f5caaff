import { useEffect, useRef, useState } from 'react'
import { type ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import type { ClarificationQuestion } from '../model/approval'
import { type ApprovalLayout, buildListItems, hasOptions, isAnswered, splitRecommended } from './answers'
import { CloseCross } from './CloseCross'
import { type ClarificationFieldError, formatDisplayDate, getDateLimits, getFieldError } from './fieldRules'
import { QuestionRow } from './QuestionRow'
import { type ClarificationSheetProps, useAnswers } from './useAnswers'

export type ApprovalListSheetProps = ClarificationSheetProps & { layout: ApprovalLayout }

// A constant, so that rows without an answer do not re-render.
const NOTHING: string[] = []

/**
 * Returns the error message for an answer. Date errors show at once, all others after the field has lost
 * focus or Submit was pressed.
 */
function messageOf(error: ClarificationFieldError | undefined, isTold: boolean) {
  switch (error?.kind) {
    case 'date_min':
      return translate('copilot.approval_date_min', { date: formatDisplayDate(error.date) })
    case 'date_max':
      return translate('copilot.approval_date_max', { date: formatDisplayDate(error.date) })
    case 'email':
      return isTold ? translate('copilot.approval_invalid_email') : undefined
    case 'required':
      return isTold ? translate('copilot.approval_required_error') : undefined
  }
}

/** Shows all of the assistant's questions at once, as a form or as a table. */
export function ApprovalListSheet(props: ApprovalListSheetProps & { maxHeightAnimated?: MaxHeightAnimated }) {
  const { layout, questions, onShown, onSubmit, maxHeightAnimated } = props
  const { bottom } = useCustomInset()
  const { picks, texts, pick, write, setPicks, build } = useAnswers(props)
  const [touched, setTouched] = useState<Record<string, true>>({})
  const [isSubmitTried, setIsSubmitTried] = useState(false)
  const [touch] = useState(
    () =>
      ({ id }: ClarificationQuestion) =>
        setTouched((known) => ({ ...known, [id]: true })),
  )
  const scroll = useRef<ScrollView>(null)
  const list = useRef<View>(null)
  const [rows] = useState(() => createRows())
  useEffect(() => onShown?.(), [onShown])

  const selectedOf = ({ id }: ClarificationQuestion) => picks[id] ?? NOTHING
  const textOf = ({ id }: ClarificationQuestion) => texts[id] ?? ''
  const errorOf = (question: ClarificationQuestion) =>
    getFieldError(question, selectedOf(question), textOf(question), layout, texts)

  const items = buildListItems(questions, layout)
  const isTable = layout === 'table'
  const isStatus = (question: ClarificationQuestion) =>
    isTable && hasOptions(question) && !question.multiSelect
  const statusQuestions = questions.filter(isStatus)
  const open = statusQuestions.filter(
    (question) => !isAnswered(question, selectedOf(question), textOf(question)),
  )

  const firstOption = splitRecommended(statusQuestions[0]?.options?.[0].label ?? '').text
  /** The unanswered rows that offer this option, whose label may be marked as recommended in some of them. */
  const offering = open.flatMap(({ id, options }) => {
    const option = options?.find(({ label }) => splitRecommended(label).text === firstOption)
    return option ? { id, label: option.label } : []
  })
  const selectAll = () => {
    for (const { id, label } of offering) setPicks(id, [label])
  }
  const submit = () => {
    const wrong = questions.find(errorOf)
    if (!wrong) {
      hideBottomSheet()
      onSubmit(build())
      return
    }
    setIsSubmitTried(true)
    const row = rows.get(wrong.id)
    if (!row || !list.current) return
    row.measureLayout(list.current, (_x, y) =>
      scroll.current?.scrollTo({ y: Math.max(0, y - Spacing.XS), animated: true }),
    )
  }

  const footer = (
    <View style={styles.footer}>
      <Button multilangLabel="copilot.approval_submit" onPress={submit} />
    </View>
  )
  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      scrollRef={scroll}
      header={
        <Header
          total={statusQuestions.length}
          openCount={open.length}
          firstOption={firstOption}
          onSelectAll={offering.length ? selectAll : undefined}
        />
      }
      footer={footer}
      style={{ marginBottom: bottom }}
    >
      <View ref={list}>
        {items.map((item, index) => {
          if (item.type === 'section') {
            return (
              <View key={item.key} style={styles.section}>
                <BaseText fontStyle="semi-bold">{`${item.title} · ${item.count}`}</BaseText>
              </View>
            )
          }
          const { question } = item
          return (
            <QuestionRow
              key={item.key}
              ref={rows.refOf(question.id)}
              question={question}
              selected={selectedOf(question)}
              custom={textOf(question)}
              errorMessage={messageOf(errorOf(question), isSubmitTried || touched[question.id])}
              {...getDateLimits(question, texts)}
              isStatusRow={isStatus(question)}
              compactOptions={isStatus(question)}
              isLast={index === items.length - 1}
              isRequired={!isTable && !question.optional}
              onPressOption={pick}
              onChangeCustom={write}
              onBlur={touch}
            />
          )
        })}
      </View>
    </KeyboardAwareSheetLayout>
  )
}

/** Keeps the views of the rows by question id, to scroll to one. The ref callback of a row never changes. */
function createRows() {
  const views = new Map<string, View>()
  const refs = new Map<string, (view: View | null) => void>()
  return {
    get: (id: string) => views.get(id),
    refOf(id: string) {
      const known = refs.get(id)
      if (known) return known
      const keep = (view: View | null) => void (view ? views.set(id, view) : views.delete(id))
      refs.set(id, keep)
      return keep
    },
  }
}

type HeaderProps = { total: number; openCount: number; firstOption: string; onSelectAll?: () => void }

/**
 * Shows how many questions of a table are answered, with a button that picks `firstOption` for the rest.
 */
function Header({ total, openCount, firstOption, onSelectAll }: HeaderProps) {
  const { primary } = useTheme()
  const answered = total - openCount
  return (
    <View style={[styles.header, total > 0 && styles.divided]}>
      <View style={styles.topRow}>
        <BaseText variant="subtitle2" fontStyle="semi-bold">
          {total > 0 ? translate('copilot.approval_answered_count', { answered, total }) : ''}
        </BaseText>
        <CloseCross />
      </View>
      {total > 0 ? (
        <View style={styles.track}>
          <View
            style={[styles.progress, { backgroundColor: primary, width: `${(100 * answered) / total}%` }]}
          />
        </View>
      ) : null}
      {firstOption ? (
        <View style={[styles.selectAll, !onSelectAll && styles.faded]}>
          <Button.Text
            multilangLabel="copilot.approval_select_all"
            multiLangOptions={{ label: firstOption }}
            disabled={!onSelectAll}
            keepOpacity
            onPress={onSelectAll}
          />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { gap: Spacing.S, paddingBottom: Spacing.S, paddingHorizontal: Spacing.L },
  divided: { borderBottomWidth: 1, borderBottomColor: AppTheme.neutral_4 },
  topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  track: { height: 3, borderRadius: 1.5, backgroundColor: AppTheme.neutral_4, overflow: 'hidden' },
  progress: { height: 3, borderRadius: 1.5 },
  selectAll: { alignSelf: 'flex-end' },
  faded: { opacity: 0.4 },
  section: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L, backgroundColor: Colors.grey_15 },
  footer: {
    flexDirection: 'row',
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
  },
})
