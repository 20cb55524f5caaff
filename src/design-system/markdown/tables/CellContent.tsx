import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { italicFace } from '@/design-system/text/systemFaces'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import type { RichCell, TextRun } from './richCell'

type Props = { cell: RichCell; isHeader: boolean }

const fontOf = (run: TextRun | undefined, isHeader: boolean) => (isHeader || run?.bold ? 'bold' : 'regular')

/** Renders a coloured label if the cell holds nothing else, otherwise styled text. */
export function CellContent({ cell: { runs }, isHeader }: Props) {
  const [first] = runs
  if (runs.length === 1 && first.backgroundColor) {
    return (
      <View style={[styles.pill, { backgroundColor: first.backgroundColor }]}>
        <BaseText fontStyle={fontOf(first, isHeader)} textColor={first.color}>
          {first.text}
        </BaseText>
      </View>
    )
  }
  return (
    <BaseText fontStyle={fontOf(undefined, isHeader)}>
      {runs.map((run, index) => (
        <BaseText
          key={index}
          fontStyle={fontOf(run, isHeader)}
          textColor={run.color}
          style={[
            run.italic && styles.italic,
            run.backgroundColor ? { backgroundColor: run.backgroundColor } : undefined,
          ]}
        >
          {run.text}
        </BaseText>
      ))}
    </BaseText>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    // In a browser the parent is a `<td>`, not a flex container, so `alignSelf` has no effect.
    ...inBrowser({ width: 'fit-content' }),
  },
  italic: italicFace,
})
