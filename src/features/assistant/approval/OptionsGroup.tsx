import { View } from 'react-native'
import { ChoiceTarget } from '@/design-system/inputs/ChoiceTarget'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ClarificationQuestion } from '../model/approval'
import { splitRecommended } from './answers'
import { OptionCard } from './OptionCard'

type Props = {
  question: ClarificationQuestion
  selected: string[]
  /** Shows the options side by side, unless one of them has a description. */
  compact: boolean
  onPressOption: (question: ClarificationQuestion, label: string) => void
}

const MOST_SEGMENTS = 4

/** The options of a question, as cards or side by side. */
export function OptionsGroup({ question, selected, compact, onPressOption }: Props) {
  const { primary_1, primary } = useTheme()
  const { options = [], multiSelect = false } = question
  if (!compact || options.some(({ description }) => description)) {
    return (
      <View style={styles.cards}>
        {options.map(({ label, description }, index) => (
          <OptionCard
            key={index}
            index={index}
            label={label}
            description={description}
            selected={selected.includes(label)}
            isMultiSelect={multiSelect}
            onPress={() => onPressOption(question, label)}
          />
        ))}
      </View>
    )
  }
  const isGrid = options.length > MOST_SEGMENTS
  return (
    <View style={isGrid ? styles.grid : styles.segments}>
      {options.map(({ label }, index) => {
        const isPicked = selected.includes(label)
        const { text, recommended } = splitRecommended(label)
        return (
          <ChoiceTarget
            key={index}
            kind={multiSelect ? 'checkbox' : 'radio'}
            isOn={isPicked}
            style={[
              styles.choice,
              isGrid ? styles.cell : styles.segment,
              !isGrid && index > 0 && styles.divided,
              isPicked &&
                (isGrid
                  ? { borderColor: primary, backgroundColor: primary_1 }
                  : { backgroundColor: primary_1 }),
            ]}
            onPress={() => onPressOption(question, label)}
          >
            <BaseText
              fontStyle={isPicked ? 'semi-bold' : 'regular'}
              textColor={isPicked ? primary : undefined}
              style={styles.label}
            >
              {text}
            </BaseText>
            {recommended ? (
              <BaseText
                multilangKey="copilot.approval_recommended"
                textColor={primary}
                style={styles.recommended}
              />
            ) : null}
          </ChoiceTarget>
        )
      })}
    </View>
  )
}

const outline = { borderWidth: 1, borderColor: Colors.grey_10, borderRadius: Radius.S }

const styles = StyleSheet.create({
  cards: { gap: Spacing.XS },
  segments: { ...outline, flexDirection: 'row', overflow: 'hidden', backgroundColor: Colors.white_01 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS },
  choice: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.XXS,
  },
  segment: { flex: 1 },
  divided: { borderLeftWidth: 1, borderLeftColor: Colors.grey_10 },
  // Two cells per row: 40% leaves room for the gap between them.
  cell: { ...outline, flexGrow: 1, flexBasis: '40%', backgroundColor: Colors.white_01 },
  label: { textAlign: 'center' },
  recommended: { fontSize: 10, lineHeight: 14, textAlign: 'center' },
})
