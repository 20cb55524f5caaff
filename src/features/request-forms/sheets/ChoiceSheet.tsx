import { type ReactElement, useEffect, useRef, useState } from 'react'
// biome-ignore lint/style/noRestrictedImports: the app's list has no `getItemLayout`
import { Animated, FlatList, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import type { Id } from '../model/shipping'

type Props<Item> = {
  txTitle: TextKey
  items: Item[]
  initial?: Id
  /** Height of the sheet. `rowHeight` is the minimum height of a row. */
  height: number
  rowHeight: number
  renderRow: (item: Item) => ReactElement
  onApply: (id: Id) => void
  maxHeightAnimated?: MaxHeightAnimated
}

const GAP = 10
const SETTLED_MS = 500

/** A list for a single choice. Scrolls to the current choice when it opens, and closes on a tap. */
export function ChoiceSheet<Item extends { id: Id }>(props: Props<Item>) {
  const { primary, primary_1 } = useTheme()
  const { items, initial, rowHeight, onApply } = props
  const [selected, setSelected] = useState(initial)
  const list = useRef<FlatList<Item>>(null)
  const slot = rowHeight + GAP

  useEffect(() => {
    const index = items.findIndex(({ id }) => id === initial)
    if (index < 0) return
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true }),
      SETTLED_MS,
    )
    return () => clearTimeout(timer)
  }, [items, initial])

  const choose = (id: Id) => {
    setSelected(id)
    hideBottomSheet()
    onApply(id)
  }
  return (
    <Animated.View style={props.maxHeightAnimated && { maxHeight: props.maxHeightAnimated }}>
      <View style={[styles.column, { height: props.height }]}>
        <NewTemplateHeaderSheet isLeftAlignTitle txTitle={props.txTitle} />
        <FlatList
          ref={list}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          data={items}
          extraData={selected}
          keyExtractor={({ id }) => String(id)}
          getItemLayout={(_data, index) => ({ length: slot, offset: slot * index, index })}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.content}
          renderItem={({ item }) => (
            <Touchable
              accessibilityRole="radio"
              aria-checked={item.id === selected}
              activeOpacity={0.8}
              style={styles.slot}
              onPress={() => choose(item.id)}
            >
              <TransitionView
                style={[
                  styles.row,
                  { minHeight: rowHeight },
                  item.id === selected && { borderColor: primary, backgroundColor: primary_1 },
                ]}
              >
                {props.renderRow(item)}
              </TransitionView>
            </Touchable>
          )}
        />
        <View style={useFooterSpace()} />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  list: { flex: 1 },
  content: { paddingHorizontal: Spacing.L },
  slot: { paddingBottom: GAP },
  row: {
    justifyContent: 'center',
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderRadius: Radius.S,
    borderColor: 'transparent',
    backgroundColor: AppTheme.neutral_2,
    transitionProperty: 'all',
    transitionDuration: '200ms',
  },
})
