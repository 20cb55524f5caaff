import { memo, useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { type Block, layoutHtml, type TextPress } from '@/design-system/rich-text/layoutHtml'
import { parseHtml } from '@/design-system/rich-text/parseHtml'
import { RichBlocks } from '@/design-system/rich-text/RichBlocks'
import { RichFrame } from '@/design-system/rich-text/RichFrame'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, variantStyle } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { sendEmail } from '@/foundation/helpers/contactActions'
import { isEmail, isUrl } from '@/foundation/helpers/plainText'
import { openLink } from '@/foundation/navigation/openLink'
import { afterPaint } from '@/platform/interactions'
import { showMedia } from '../hosts/calls'

export type TextCKEditorProps = {
  /** HTML from the server's rich-text editor. */
  htmlSource?: string | null
  width?: number
  /** Called for pressed web links, in place of the app's `openLink`. */
  onPressLink?: (url: string) => void
}

const openImage = (src: string) => showMedia([{ path: src, type: 'image', id: src }])

/** Blocks in one part, which is about a screen of text. */
const PART_LENGTH = 8

const partsOf = (blocks: Block[]) =>
  Array.from({ length: Math.ceil(blocks.length / PART_LENGTH) }, (_, index) =>
    blocks.slice(index * PART_LENGTH, (index + 1) * PART_LENGTH),
  )

/** Renders a long text part by part, so that its beginning appears immediately. */
function useGrowing(length: number) {
  const [shown, setShown] = useState(1)
  useEffect(() => {
    if (shown >= length) return
    let isOver = false
    afterPaint(() => {
      if (!isOver) setShown(shown + 1)
    })
    return () => {
      isOver = true
    }
  }, [shown, length])
  return shown
}

type PartProps = Pick<TextCKEditorProps, 'onPressLink'> & { blocks: Block[]; width: number }

const Part = memo(function Part({ blocks, width, onPressLink = openLink }: PartProps) {
  const follow = (href: string) => {
    if (isUrl(href)) onPressLink(href)
    else if (/^(?:mailto|tel):/i.test(href)) openLink(href)
    else if (isEmail(href)) sendEmail(href)
  }
  const press = (pressed: TextPress) => {
    if (pressed.kind === 'link') follow(pressed.href)
  }
  return (
    <RichBlocks
      blocks={blocks}
      style={variantStyle.body1}
      linkStyle={styles.link}
      onPress={press}
      width={Math.min(width, deviceWidth)}
      onPressImage={openImage}
      renderFrame={(block, room) => <RichFrame block={block} width={room} onLink={follow} />}
    />
  )
})

function Document({ htmlSource, width = deviceWidth, onPressLink }: TextCKEditorProps) {
  const parts = useMemo(
    () => partsOf(layoutHtml(parseHtml(htmlSource ?? ''), { hasFrames: true })),
    [htmlSource],
  )
  const shown = useGrowing(parts.length)
  return (
    <View>
      {parts.slice(0, shown).map((blocks, index) => (
        <Part key={index} blocks={blocks} width={width} onPressLink={onPressLink} />
      ))}
    </View>
  )
}

/** A document written in the server's rich-text editor. */
export const TextCKEditor = memo(function TextCKEditor(props: TextCKEditorProps) {
  return (
    <FailureBoundary of={props.htmlSource}>
      <Document {...props} />
    </FailureBoundary>
  )
})

const styles = StyleSheet.create({
  link: {
    color: Colors.primary,
    textDecorationLine: 'underline',
    textDecorationColor: Colors.primary,
  },
})
