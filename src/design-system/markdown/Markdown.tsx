import { memo, useMemo } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { type LinkHandler, MarkdownBlock, type MarkdownRules } from './MarkdownBlock'
import { markdownStyles } from './markdownStyles'
import { splitMarkdownBlocks } from './splitMarkdownBlocks'
import { withoutHalfMarks } from './withoutHalfMarks'

export type MarkdownProps = {
  content: string
  /** More text will follow. */
  isArriving?: boolean
  /** See `markdownRules`. Pass the same object on every render, otherwise all blocks re-render. */
  rules: MarkdownRules
  onLinkPress: LinkHandler
}

/** Renders Markdown. While text streams in, only the last block re-renders. */
export const Markdown = memo(function Markdown({ content, isArriving, rules, onLinkPress }: MarkdownProps) {
  const blocks = useMemo(
    () => splitMarkdownBlocks(isArriving ? withoutHalfMarks(content) : content),
    [content, isArriving],
  )
  return blocks.map((block, place) => (
    <FailureBoundary key={place} of={block}>
      <MarkdownBlock content={block} markdownStyle={markdownStyles} rules={rules} onLinkPress={onLinkPress} />
    </FailureBoundary>
  ))
})
