import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useGlobalAnimatedKeyboard } from '@/foundation/hooks/useGlobalAnimatedKeyboard'
import { useBottomCover } from '../hosts/bottomCovers'
import { focusedInput } from '../hosts/focusedInput'
import { hiddenBehind } from './hiddenBehind'
import { KeyboardPadding } from './KeyboardPadding'

type Props = {
  /** Keyboard height that the footer's own space covers: `keyboardExcludeInset` of `useCustomInset`. */
  excludeBottomInset?: number
  style?: StyleProp<ViewStyle>
  onKeyboardOpened?: () => void
  /** Called with the height by which this view hides the focused input, so that the screen can scroll. */
  onAvoidInputOffset?: (offset: number) => void
  children?: ReactNode | ((isKeyboardOpen: boolean) => ReactNode)
}

/** A footer that rises with the keyboard. */
export function KeyboardTrackingView(props: Props) {
  const { excludeBottomInset = 0, style, children } = props
  const keyboard = useGlobalAnimatedKeyboard()
  const coverBottom = useBottomCover()
  const [isOpen, setOpen] = useState(false)
  const content = useRef<View>(null)
  const latest = useRef(props)
  latest.current = props

  useEffect(() => {
    const avoid = (tell: (offset: number) => void) =>
      focusedInput()?.measureInWindow((_x, y, _width, height) =>
        content.current?.measureInWindow((_left, footerTop) => {
          const offset = hiddenBehind(footerTop, { y, height })
          if (offset !== undefined) tell(offset)
        }),
      )
    const opened = () => {
      const { onKeyboardOpened, onAvoidInputOffset } = latest.current
      onKeyboardOpened?.()
      setOpen(true)
      if (onAvoidInputOffset) avoid(onAvoidInputOffset)
    }
    let arrival: ReturnType<typeof setTimeout> | undefined
    const unsubscribe = keyboard.subscribe(({ height, duration }) => {
      clearTimeout(arrival)
      arrival = setTimeout(() => (height > 0 ? opened() : setOpen(false)), duration)
    })
    return () => {
      clearTimeout(arrival)
      unsubscribe()
    }
  }, [keyboard])

  return (
    <KeyboardPadding excludeBottomInset={excludeBottomInset} style={style}>
      <View ref={content} collapsable={false} onLayout={coverBottom}>
        {typeof children === 'function' ? children(isOpen) : children}
      </View>
    </KeyboardPadding>
  )
}
