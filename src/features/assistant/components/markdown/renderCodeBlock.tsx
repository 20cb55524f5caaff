import { showSnackBar } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import { device } from '@/platform/device'
import { HighlightedCode } from './HighlightedCode'
import type { MarkdownNode } from './parseMarkdown'

async function copyCode(text: string) {
  await clipboard.copyText(text)
  // Android says so itself.
  if (device.platform !== 'android') showSnackBar({ txMessage: 'copilot.copySuccessfully' })
}

/** Draws fenced and indented code. */
export const renderCodeBlock = (node: MarkdownNode) => (
  <HighlightedCode
    key={node.key}
    code={node.text.replace(/\n$/, '')}
    language={node.info}
    onPressCopy={copyCode}
  />
)
