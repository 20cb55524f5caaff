import { type RefObject, useMemo } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import type { Measurable } from '../../../components/measurable'

type Chart = { card: RefObject<Measurable | null>; share: number; start: () => void }

/**
 * Starts each chart once enough of its card is in sight. That is looked at while somebody scrolls, and where there is
 * nothing to scroll, when everything has its place.
 */
export function useChartStarts(
  content: RefObject<View | null>,
  covered: SharedValue<number>,
  charts: readonly Chart[],
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: all of them are refs or use refs alone
  return useMemo(() => {
    const sizes = { view: 0, content: 0 }

    function look(offset: number) {
      const top = offset - covered.value
      const bottom = top + sizes.view
      for (const { card, share, start } of charts) {
        if (!content.current) return
        card.current?.measureLayout(content.current, (_x, y, _width, height) => {
          const seen = Math.max(0, Math.min(y + height, bottom) - Math.max(y, top))
          if (height > 0 && Math.round((seen / height) * 100) >= share) start()
        })
      }
    }
    const rest = () => {
      if (sizes.content > 0 && sizes.content <= sizes.view) look(0)
    }
    return {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        look(nativeEvent.contentOffset.y),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        sizes.view = nativeEvent.layout.height
        rest()
      },
      onContentSizeChange: (_width: number, height: number) => {
        sizes.content = height
        rest()
      },
    }
  }, [])
}
