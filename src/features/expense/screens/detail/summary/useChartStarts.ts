import { type RefObject, useMemo } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import type { Measurable } from '../../../components/measurable'

type Chart = { card: RefObject<Measurable | null>; share: number; start: () => void }

/**
 * Starts the animation of each chart once the given percentage of its card is visible. Checks this on scroll,
 * or after the layout if the content does not scroll.
 */
export function useChartStarts(
  content: RefObject<View | null>,
  covered: SharedValue<number>,
  charts: readonly Chart[],
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the arguments are refs or only use refs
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
