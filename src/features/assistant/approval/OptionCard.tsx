import { View } from 'react-native'
import { CheckFilledIcon } from '@/design-system/icons/CheckFilledIcon'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { ChoiceTarget } from '@/design-system/inputs/ChoiceTarget'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { splitRecommended } from './answers'

type Props = {
  /** Counted from 0. */
  index: number
  label: string
  description?: string
  selected: boolean
  isMultiSelect: boolean
  onPress: () => void
}

function Mark({ index, selected, isMultiSelect }: Pick<Props, 'index' | 'selected' | 'isMultiSelect'>) {
  const { primary } = useTheme()
  if (isMultiSelect) {
    return (
      <View style={[styles.box, selected && { borderColor: primary, backgroundColor: primary }]}>
        {selected ? <CheckIcon width={14} height={14} color={Colors.white_01} strokeWidth={3} /> : null}
      </View>
    )
  }
  if (selected) return <CheckFilledIcon width={MARK} height={MARK} color={primary} />
  return (
    <View style={styles.number}>
      <BaseText textColor={Colors.grey_05}>{index + 1}</BaseText>
    </View>
  )
}

/** One of the options of a question. */
export function OptionCard({ index, label, description, selected, isMultiSelect, onPress }: Props) {
  const { primary, primary_1 } = useTheme()
  const { text, recommended } = splitRecommended(label)
  return (
    <ChoiceTarget
      kind={isMultiSelect ? 'checkbox' : 'radio'}
      isOn={selected}
      style={[styles.card, selected && { borderColor: primary }]}
      onPress={onPress}
    >
      <Mark index={index} selected={selected} isMultiSelect={isMultiSelect} />
      <View style={styles.texts}>
        {recommended ? (
          <View style={[styles.badge, { backgroundColor: primary_1 }]}>
            <BaseText fontStyle="medium" multilangKey="copilot.approval_recommended" textColor={primary} />
          </View>
        ) : null}
        <BaseText variant="subtitle2" fontStyle="medium">
          {text}
        </BaseText>
        {description ? <BaseText textColor={Colors.grey_05}>{description}</BaseText> : null}
      </View>
    </ChoiceTarget>
  )
}

const MARK = 22

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderWidth: 1.5,
    borderColor: Colors.grey_10,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
  },
  texts: { flex: 1, gap: Spacing.XXXS },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    margin: 1,
    borderWidth: 1.5,
    borderColor: Colors.grey_14,
    borderRadius: Radius.XS,
  },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MARK,
    height: MARK,
    borderWidth: 1,
    borderColor: Colors.grey_14,
    borderRadius: MARK / 2,
  },
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 1,
    paddingHorizontal: 6,
    borderRadius: Radius.XS,
  },
})
