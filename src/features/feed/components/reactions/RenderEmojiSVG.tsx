import { memo } from 'react'
import { View } from 'react-native'
import { CelebrateEmoji } from '@/design-system/icons/CelebrateEmoji'
import { HahaEmoji } from '@/design-system/icons/HahaEmoji'
import { InsightfulEmoji } from '@/design-system/icons/InsightfulEmoji'
import { LikeEmoji } from '@/design-system/icons/LikeEmoji'
import { LikeIcon } from '@/design-system/icons/LikeIcon'
import { LoveEmoji } from '@/design-system/icons/LoveEmoji'
import { WowEmoji } from '@/design-system/icons/WowEmoji'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import type { Emoji } from './EmojiLookup'

const styles = StyleSheet.create({
  like: { backgroundColor: Colors.blue_01 },
  love: { backgroundColor: '#7AAFFB' },
  celebrate: { backgroundColor: '#158594' },
  haha: { backgroundColor: '#9B51E0' },
  insightful: { backgroundColor: Colors.green_03 },
  wow: { backgroundColor: '#FF7744' },
  disc: { alignItems: 'center', justifyContent: 'center' },
})

const faces: Record<Emoji['id'], typeof LikeEmoji> = {
  like: LikeEmoji,
  love: LoveEmoji,
  celebrate: CelebrateEmoji,
  haha: HahaEmoji,
  insightful: InsightfulEmoji,
  wow: WowEmoji,
}
const isFace = (id?: string | null): id is Emoji['id'] => !!id && Object.hasOwn(faces, id)

type Props = {
  /** A reaction, or "all". */
  emoji?: string | null
  size?: number
  /** Shows the icon on a disc in the colour of the reaction. */
  background?: boolean
  /** How much wider the disc is than the icon. */
  padding?: number
}

/** The static icon of a reaction, or an outlined icon if there is none. */
export const RenderEmojiSVG = memo(function RenderEmojiSVG(props: Props) {
  const { emoji, size = FontSize.XXL, background = false, padding = 0 } = props
  if (emoji === 'all') return <BaseText multilangKey="general.all" />
  const Face = isFace(emoji) ? faces[emoji] : undefined
  // A reaction without an icon of its own has the colour of its label on the button.
  const plain = emoji ? Colors.orange_06 : Colors.grey_02
  if (!background) return Face ? <Face width={size} /> : <LikeIcon width={size} color={plain} />
  const side = size + padding
  const disc = isFace(emoji) ? styles[emoji] : { backgroundColor: plain }
  return (
    <View style={[styles.disc, disc, { width: side, height: side, borderRadius: side / 2 }]}>
      {Face ? <Face width={size} /> : <LikeIcon width={size} color={Colors.white_01} />}
    </View>
  )
})
