import { memo, useLayoutEffect, useRef } from 'react'
import { translate } from '@/design-system/text/translate'
import { Colors, variantStyle } from '@/design-system/theme/tokens'
import { emojiPose, namePose, type StripId, shiftOf } from '../emojiPanel'
import { panelStyles } from '../panelStyles'
import type { Focus } from './createFocus'
import { createSpring } from './createSpring'
import { EmojiAnimated } from './EmojiAnimated'

type Props = { emoji: StripId; index: number; indexFocused: Focus }

/**
 * One emoji of the panel. Under the finger it grows and shows its name. It moves aside for a focused
 * neighbour.
 */
export const EmojiItemHandler = memo(function EmojiItemHandler({ emoji, index, indexFocused }: Props) {
  const face = useRef<HTMLDivElement>(null)
  const name = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    const faceStyle = face.current!.style
    const nameStyle = name.current!.style
    const spring = createSpring([0, 0], ([progress, x]) => {
      const lifted = emojiPose(progress)
      const named = namePose(progress)
      faceStyle.transform = `scale(${lifted.scale}) translate(${x}px, ${lifted.y}px)`
      nameStyle.transform = `scale(${named.scale}) translateY(${named.y}px)`
      nameStyle.opacity = String(named.opacity)
    })
    const leave = indexFocused.follow((focused) =>
      spring.moveTo(Number(focused === index), shiftOf(index, focused)),
    )
    return () => {
      leave()
      spring.stop()
    }
  }, [index, indexFocused])

  return (
    <div style={panelStyles.item}>
      <div ref={name} style={panelStyles.nameBox}>
        <div style={nameText}>{translate('orvex.post.reaction', { context: emoji })}</div>
      </div>
      <div ref={face}>
        <EmojiAnimated id={emoji} />
      </div>
    </div>
  )
})

const { lineHeight, ...font } = variantStyle.body1
const nameText = {
  ...panelStyles.name,
  ...font,
  lineHeight: `${lineHeight}px`,
  color: Colors.white_01,
  whiteSpace: 'nowrap',
} as const
