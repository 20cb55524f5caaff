import { useState } from 'react'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { PlainText } from '@/design-system/text/PlainText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { cellMarkup } from './cellMarkup'
import { HighlightedCode } from './HighlightedCode'
import type { MarkdownRules } from './MarkdownBlock'
import { markdownStyles } from './markdownStyles'
import type { MarkdownNode } from './parseMarkdown'
import { RichTable } from './tables/RichTable'
import { makeRichCell } from './tables/richCell'

const PICTURES = /^(?:https?:\/\/|data:image\/(?:png|gif|jpeg|webp);base64,)/i

const renderTable = (table: MarkdownNode) => {
  const rows = table.children.flatMap((section) =>
    section.children.map((row) => ({
      isHeader: section.type === 'thead',
      cells: row.children.map((cell) => makeRichCell(cellMarkup(cell.children))),
    })),
  )
  return <RichTable key={table.key} rows={rows} />
}

type PictureProps = { source: string; text: string; onPress: (source: string) => void }

/** An image that fails to load is replaced by its alt text. */
function MarkdownPicture({ source, text, onPress }: PictureProps) {
  const [isBroken, setIsBroken] = useState(false)
  if (isBroken) return text ? <PlainText style={markdownStyles.text}>{text}</PlainText> : null
  return (
    <Touchable
      accessibilityLabel={text || translate('general.inAppCamera.photo')}
      style={styles.picture}
      onPress={() => onPress(source)}
    >
      <Picture
        source={source}
        contentFit="cover"
        accessibilityLabel={text}
        style={styles.fill}
        onError={() => setIsBroken(true)}
      />
    </Touchable>
  )
}

type Handlers = {
  onPressImage: (source: string) => void
  /** Receives the code as a fenced Markdown block. */
  onPressCopy: (text: string) => void
}

/** Renderers for highlighted code, tables that scroll sideways and images that can be pressed. */
export function markdownRules({ onPressImage, onPressCopy }: Handlers): MarkdownRules {
  const renderCode = (node: MarkdownNode) => (
    <HighlightedCode
      key={node.key}
      code={node.text.replace(/\n$/, '')}
      language={node.info}
      onPressCopy={onPressCopy}
    />
  )
  return {
    fence: renderCode,
    code_block: renderCode,
    table: renderTable,
    image: ({ key, text, attributes }) => {
      const source = String(attributes.src ?? '')
      if (!PICTURES.test(source)) return null
      return <MarkdownPicture key={key} source={source} text={text} onPress={onPressImage} />
    },
  }
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 150, marginBottom: Spacing.XS },
  fill: { width: '100%', height: '100%', borderRadius: Radius.S },
})
