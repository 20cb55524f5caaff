import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { FilterTag } from './FilterTag'

type Props<Id extends string> = {
  tags: readonly { id: Id; displayName: string; suffixIcon?: ReactNode }[]
  chosen: Id
  onChoose: (id: Id) => void
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** A horizontal strip of filter chips, one of them chosen. */
export const FilterTags = <Id extends string>(props: Props<Id>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.bar}
    contentContainerStyle={[styles.tags, props.contentContainerStyle]}
  >
    {props.tags.map(({ id, displayName, suffixIcon }) => (
      <FilterTag
        key={id}
        data={{ id, displayName }}
        isChosen={id === props.chosen}
        suffixIcon={suffixIcon}
        onPress={() => props.onChoose(id)}
      />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  tags: { gap: Spacing.XS, paddingHorizontal: Spacing.L },
})
