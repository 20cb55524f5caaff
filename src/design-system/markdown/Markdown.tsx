import { memo, useMemo } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { type LinkHandler, MarkdownBlock, type MarkdownRules } from './MarkdownBlock'
import { markdownStyles } from './markdownStyles'
import { splitMarkdownBlocks } from './splitMarkdownBlocks'

export type MarkdownProps = {
  content: string
  /** See `markdownRules`. Keep the same ones from one drawing to the next. */
  rules: MarkdownRules
  onLinkPress: LinkHandler
}

/** A Markdown text. While it grows, only its last block is drawn anew. */
export const Markdown = memo(function Markdown({ content, rules, onLinkPress }: MarkdownProps) {
  const blocks = useMemo(() => splitMarkdownBlocks(content), [content])
  return blocks.map((block, place) => (
    <FailureBoundary key={place} of={block}>
      <MarkdownBlock content={block} markdownStyle={markdownStyles} rules={rules} onLinkPress={onLinkPress} />
    </FailureBoundary>
  ))
})
