import { type RefObject, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { followPull, MAX_PULL, pose, REST, TRIGGER } from './followPull'

const RADIUS = 8
const ROUND = 2 * Math.PI * RADIUS
const SPIN = [{ transform: 'rotate(0deg)' }, { transform: 'rotate(360deg)' }]

type Props = {
  scrollView: RefObject<{ getScrollableNode(): HTMLElement } | null>
  isRefreshing: boolean
  onRefresh: () => void
}

/**
 * Pull-to-refresh for browsers, which have none for lists: a disc follows the finger and spins while
 * refreshing.
 */
export function PullToRefresh({ scrollView, isRefreshing, onRefresh }: Props) {
  const { primary } = useTheme()
  const disc = useRef<View>(null)
  const arc = useRef<SVGSVGElement>(null)
  const latest = useRef({ isRefreshing, onRefresh })
  latest.current = { isRefreshing, onRefresh }

  useEffect(() => {
    const scroller = scrollView.current?.getScrollableNode()
    const element = disc.current as unknown as HTMLElement
    if (!scroller) return
    const show = (pull: number, isHeld: boolean) => {
      Object.assign(element.style, pose(pull, isHeld))
      const circle = arc.current?.firstElementChild as SVGElement | null
      circle?.style.setProperty('stroke-dashoffset', `${ROUND * (1 - 0.8 * Math.min(1, pull / TRIGGER))}`)
      arc.current?.style.setProperty('transform', `rotate(${(pull / MAX_PULL) * 270}deg)`)
    }
    return followPull(scroller, {
      canPull: () => !latest.current.isRefreshing,
      onMove: (pull) => show(pull, true),
      onRelease: (pull) => {
        const isFarEnough = pull >= TRIGGER
        show(isFarEnough ? REST : 0, false)
        if (isFarEnough) latest.current.onRefresh()
      },
    })
  }, [scrollView])

  useEffect(() => {
    const element = disc.current as unknown as HTMLElement
    Object.assign(element.style, pose(isRefreshing ? REST : 0, false))
    if (!isRefreshing) return
    const circle = arc.current?.firstElementChild as SVGElement | null
    circle?.style.setProperty('stroke-dashoffset', `${ROUND * 0.3}`)
    const spin = arc.current?.animate(SPIN, { duration: 900, iterations: Number.POSITIVE_INFINITY })
    return () => spin?.cancel()
  }, [isRefreshing])

  return (
    <View style={styles.layer} aria-hidden={!isRefreshing}>
      <View
        ref={disc}
        role="progressbar"
        aria-label={translate('general.loading')}
        testID="refresh-spinner"
        style={styles.disc}
      >
        <svg ref={arc} width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden="true">
          <circle
            cx={12}
            cy={12}
            r={RADIUS}
            stroke={primary}
            strokeWidth={2.5}
            strokeLinecap="round"
            strokeDasharray={ROUND}
            strokeDashoffset={ROUND}
          />
        </svg>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white_01,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
    opacity: 0,
    transform: [{ translateY: -44 }],
  },
})
