import { View } from 'react-native'
import { ChoiceTarget } from '@/design-system/inputs/ChoiceTarget'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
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
              isPicked && (isGrid ? styles.pickedCell : styles.picked),
            ]}
            onPress={() => onPressOption(question, label)}
          >
            <BaseText
              fontStyle={isPicked ? 'semi-bold' : 'regular'}
              style={[styles.label, isPicked && styles.primary]}
            >
              {text}
            </BaseText>
            {recommended ? (
              <BaseText
                multilangKey="copilot.approval_recommended"
                style={[styles.recommended, styles.primary]}
              />
            ) : null}
          </ChoiceTarget>
        )
      })}
    </View>
  )
}

const outline = { borderWidth: 1, borderColor: Colors.grey_10, borderRadius: Radius.S }

const styles = StyleSheet.create((theme) => ({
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
  picked: { backgroundColor: theme.primary_1 },
  pickedCell: { borderColor: theme.primary, backgroundColor: theme.primary_1 },
  label: { textAlign: 'center' },
  primary: { color: theme.primary },
  recommended: { fontSize: 10, lineHeight: 14, textAlign: 'center' },
}))
