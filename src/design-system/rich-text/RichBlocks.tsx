import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View } from 'react-native'
import { PlainText } from '@/design-system/text/PlainText'
import { italicFace, monospace } from '@/design-system/text/systemFaces'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, headingStyle, Radius, Spacing } from '@/design-system/theme/tokens'
import type { Block, Run, TextPress } from './layoutHtml'
import { RichImage } from './RichImage'

export type RichBlocksProps = {
  blocks: Block[]
  /** Style of ordinary text. */
  style: StyleProp<TextStyle>
  linkStyle: StyleProp<TextStyle>
  /** Called when a link, a mention or "see more" is pressed. Without this callback they are only coloured. */
  onPress?: (press: TextPress) => void
  numberOfLines?: number
  /** Largest width of pictures and frames, in points. */
  width: number
  onPressImage?: (src: string) => void
  /** Renders tables and embedded players. */
  renderFrame?: (block: Extract<Block, { kind: 'table' | 'frame' }>, width: number) => ReactNode
}

const LIST_INSET = 24
const QUOTE_INSET = 16
/** Below this width, nested blocks are not indented any further. */
const LEAST_WIDTH = 160

function RunText({ run, linkStyle, onPress }: { run: Run } & Pick<RichBlocksProps, 'linkStyle' | 'onPress'>) {
  const { primary } = useTheme()
  const { text, marks, press, color } = run
  const act = press && onPress && (() => onPress(press))
  const pressStyles = {
    link: linkStyle,
    mention: [styles.mention, { color: primary }],
    seeMore: styles.seeMore,
  }
  return (
    <PlainText
      accessibilityRole={act && 'link'}
      onPress={act}
      style={[
        marks.map((mark) => styles[mark]),
        marks.includes('underline') && marks.includes('strike') && styles.underlineStrike,
        color ? { color } : undefined,
        press && pressStyles[press.kind],
      ]}
    >
      {text}
    </PlainText>
  )
}

const isPlain = ({ marks, press, color }: Run) => !marks.length && !press && !color

/** The few lines of a preview have no room for empty ones. */
const textOf = ({ text }: Run, isPreview: boolean) => (isPreview ? text.replace(/\n{2,}/g, '\n') : text)

/** Renders the blocks of a rich text as native texts and pictures. */
export function RichBlocks(props: RichBlocksProps) {
  const { blocks, style, width, numberOfLines } = props
  const isNarrow = width < LEAST_WIDTH
  return blocks.map((block, index) => {
    const above = block.space ? { marginTop: block.space } : undefined
    switch (block.kind) {
      case 'text':
        return (
          <PlainText
            key={index}
            numberOfLines={numberOfLines}
            accessibilityRole={block.heading ? 'header' : undefined}
            style={[
              styles.text,
              style,
              block.heading && headingStyle[block.heading],
              block.align && { textAlign: block.align },
              above,
            ]}
          >
            {block.runs.map((run, place) =>
              isPlain(run) ? (
                textOf(run, !!numberOfLines)
              ) : (
                <RunText key={place} run={run} linkStyle={props.linkStyle} onPress={props.onPress} />
              ),
            )}
          </PlainText>
        )
      case 'list':
        return (
          <View key={index} style={[styles.list, isNarrow && styles.listBelow, above]}>
            {block.items.map((item, place) => (
              <View key={place} style={styles.item}>
                <PlainText style={[styles.text, style, styles.marker]}>{item.marker}</PlainText>
                <View style={styles.itemBody}>
                  <RichBlocks {...props} blocks={item.blocks} width={isNarrow ? width : width - LIST_INSET} />
                </View>
              </View>
            ))}
          </View>
        )
      case 'quote':
        return (
          <View key={index} style={[styles.quote, isNarrow && styles.quoteWithin, above]}>
            <RichBlocks {...props} blocks={block.blocks} width={isNarrow ? width : width - QUOTE_INSET} />
          </View>
        )
      case 'image':
        return (
          <View key={index} style={[styles.image, above]}>
            <RichImage {...block} maxWidth={width} onPress={props.onPressImage} />
          </View>
        )
      case 'rule':
        return <View key={index} style={[styles.rule, above]} />
      default:
        return (
          <View key={index} style={above}>
            {props.renderFrame?.(block, width)}
          </View>
        )
    }
  })
}

const styles = StyleSheet.create({
  text: { color: Colors.text },
  bold: { fontFamily: FontFamily.bold, fontWeight: '700' },
  italic: italicFace,
  underline: { textDecorationLine: 'underline' },
  strike: { textDecorationLine: 'line-through' },
  underlineStrike: { textDecorationLine: 'underline line-through' },
  code: { fontFamily: monospace, backgroundColor: Colors.grey_15 },
  small: { fontSize: 12 },
  mark: { backgroundColor: '#FFF3B0' },
  mention: { fontWeight: 'normal' },
  seeMore: { color: Colors.grey_03, fontWeight: 'normal' },
  list: { gap: Spacing.XXS },
  listBelow: { marginLeft: -LIST_INSET },
  item: { flexDirection: 'row' },
  marker: { minWidth: LIST_INSET, paddingRight: Spacing.XS, textAlign: 'right' },
  itemBody: { flex: 1 },
  quote: {
    paddingLeft: QUOTE_INSET - 3,
    borderLeftWidth: 3,
    borderLeftColor: Colors.grey_10,
    borderRadius: Radius.XXS,
  },
  quoteWithin: { paddingLeft: 0, borderLeftWidth: 0 },
  image: { alignItems: 'center' },
  rule: { height: 1, backgroundColor: Colors.separator },
})
