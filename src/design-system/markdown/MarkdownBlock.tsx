import { Fragment, memo, type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { PlainText } from '@/design-system/text/PlainText'
import { useTheme } from '@/design-system/theme/styles'
import { sendEmail } from '@/foundation/helpers/contactActions'
import { isEmail } from '@/foundation/helpers/plainText'
import { cellMarkup } from './cellMarkup'
import type { MarkdownStyles } from './markdownStyles'
import { type MarkdownNode, parseInline, parseMarkdown } from './parseMarkdown'
import { RichTable } from './tables/RichTable'
import { type ReadLines, readPipeTable } from './tables/readPipeTable'
import { splitHtmlTables } from './tables/splitHtmlTables'

/** Custom renderers by node type, used in place of the default ones. */
export type MarkdownRules = Partial<Record<string, (node: MarkdownNode) => ReactNode>>

/**
 * Returns whether the link was accepted. For an accepted e-mail address, the renderer opens the mail app
 * itself.
 */
export type LinkHandler = (href: string) => boolean

type Draw = { styles: MarkdownStyles; linkColor: string; rules: MarkdownRules; onLinkPress: LinkHandler }

const INLINE = new Set([
  'text',
  'text_special',
  'strong',
  'em',
  's',
  'link',
  'code_inline',
  'softbreak',
  'hardbreak',
])

// An image renders as a block between texts, so a link that contains one is not inline either.
const isInline = (node: MarkdownNode): boolean => INLINE.has(node.type) && node.children.every(isInline)

function drawInline(node: MarkdownNode, draw: Draw): ReactNode {
  const { styles, linkColor, onLinkPress } = draw
  switch (node.type) {
    case 'text':
    case 'text_special':
      return node.text
    case 'softbreak':
    case 'hardbreak':
      return '\n'
    case 'code_inline':
      return (
        <PlainText key={node.key} style={styles.code_inline}>
          {node.text}
        </PlainText>
      )
    case 'link': {
      const href = String(node.attributes.href ?? '')
      const press = () => {
        if (onLinkPress(href) && isEmail(href)) sendEmail(href)
      }
      return (
        <PlainText
          key={node.key}
          accessibilityRole="link"
          style={[styles.link, { color: linkColor }]}
          onPress={press}
        >
          {node.children.map((child) => drawInline(child, draw))}
        </PlainText>
      )
    }
    default:
      return (
        <PlainText key={node.key} style={styles[node.type as 'strong' | 'em' | 's']}>
          {node.children.map((child) => drawInline(child, draw))}
        </PlainText>
      )
  }
}

type Heading = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6'

/** Renders each run of inline nodes as one text element, and block nodes between these. */
function drawFlow(nodes: MarkdownNode[], draw: Draw, heading?: Heading): ReactNode[] {
  const { styles } = draw
  const result: ReactNode[] = []
  let run: MarkdownNode[] = []
  const closeRun = () => {
    if (!run.length) return
    result.push(
      <PlainText
        key={run[0].key}
        accessibilityRole={heading && 'header'}
        style={heading ? [styles.text, styles[heading]] : styles.text}
      >
        {run.map((node) => drawInline(node, draw))}
      </PlainText>,
    )
    run = []
  }
  for (const node of nodes) {
    if (isInline(node)) {
      run.push(node)
      continue
    }
    closeRun()
    result.push(<Fragment key={node.key}>{drawNode(node, draw)}</Fragment>)
  }
  closeRun()
  return result
}

function drawList(node: MarkdownNode, draw: Draw) {
  const { styles } = draw
  const first = Number(node.attributes.start ?? 1)
  return (
    <View style={styles.list}>
      {node.children.map((item, index) => (
        <View key={item.key} style={styles.item}>
          <PlainText style={[styles.text, styles.marker]}>
            {node.type === 'ordered_list' ? `${first + index}.` : '•'}
          </PlainText>
          <View style={styles.itemBody}>{drawFlow(item.children, draw)}</View>
        </View>
      ))}
    </View>
  )
}

function drawNode(node: MarkdownNode, draw: Draw): ReactNode {
  const { styles, rules } = draw
  const rule = rules[node.type]
  if (rule) return rule(node)
  switch (node.type) {
    case 'heading':
      return drawFlow(node.children, draw, node.tag as Heading)
    case 'paragraph':
      return node.isTight ? (
        drawFlow(node.children, draw)
      ) : (
        <View style={styles.paragraph}>{drawFlow(node.children, draw)}</View>
      )
    case 'bullet_list':
    case 'ordered_list':
      return drawList(node, draw)
    case 'blockquote':
      return <View style={styles.blockquote}>{drawFlow(node.children, draw)}</View>
    case 'hr':
      return <View style={styles.hr} />
    default:
      return drawFlow(node.children, draw)
  }
}

export type MarkdownBlockProps = {
  content: string
  markdownStyle: MarkdownStyles
  rules: MarkdownRules
  onLinkPress: LinkHandler
}

const readInline = (text: string) => cellMarkup(parseInline(text))

function MarkdownPart({ content, markdownStyle, rules, onLinkPress }: MarkdownBlockProps) {
  const { primary } = useTheme()
  const [knownLines] = useState<ReadLines>(() => new Map())
  const rows = readPipeTable(content, knownLines, readInline)
  if (rows) return <RichTable rows={rows} />

  const nodes = parseMarkdown(content)
  // `splitMarkdownBlocks` makes each list item a block. A blank line at the end of a block ends the list.
  const isEndOfList = nodes.at(-1)?.type.endsWith('_list') && /\n\s*$/.test(content)
  return (
    <>
      {drawFlow(nodes, { styles: markdownStyle, linkColor: primary, rules, onLinkPress })}
      {isEndOfList ? <View style={markdownStyle.afterList} /> : null}
    </>
  )
}

/** One block of Markdown. Memoised, so that a streaming answer re-renders only the block that changes. */
export const MarkdownBlock = memo(function MarkdownBlock({ content, ...rest }: MarkdownBlockProps) {
  return splitHtmlTables(content).map((part, index) =>
    part.type === 'table' ? (
      <RichTable key={index} rows={part.rows} />
    ) : (
      <MarkdownPart key={index} content={part.content} {...rest} />
    ),
  )
})
