import { memo, useMemo } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { type LinkHandler, MarkdownBlock, type MarkdownRules } from './MarkdownBlock'
import { markdownStyles } from './markdownStyles'
import { splitMarkdownBlocks } from './splitMarkdownBlocks'

export type MarkdownProps = {
  content: string
  /** See `markdownRules`. Pass the same object on every render, otherwise all blocks re-render. */
  rules: MarkdownRules
  onLinkPress: LinkHandler
}

/** Renders Markdown. While text streams in, only the last block re-renders. */
export const Markdown = memo(function Markdown({ content, rules, onLinkPress }: MarkdownProps) {
  const blocks = useMemo(() => splitMarkdownBlocks(content), [content])
  return blocks.map((block, place) => (
    <FailureBoundary key={place} of={block}>
      <MarkdownBlock content={block} markdownStyle={markdownStyles} rules={rules} onLinkPress={onLinkPress} />
    </FailureBoundary>
  ))
})
