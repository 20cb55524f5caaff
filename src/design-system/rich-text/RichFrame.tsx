import { translate } from '@/design-system/text/translate'
import { ContentFrame, PlayerFrame } from '@/platform/content-frame'
import { contentCss } from './contentCss'
import type { Block } from './layoutHtml'
import { countRows, tableHtml } from './tableHtml'

const ROW_HEIGHT = 33

type Props = {
  block: Extract<Block, { kind: 'table' | 'frame' }>
  width: number
  onLink: (href: string) => void
}

/** Renders tables and embedded players in a frame, because native texts cannot show them. */
export const RichFrame = ({ block, width, onLink }: Props) =>
  block.kind === 'table' ? (
    <ContentFrame
      html={tableHtml(block.element)}
      title={translate('general.spoken.table')}
      css={contentCss}
      width={width}
      expectedHeight={countRows(block.element) * ROW_HEIGHT + 1}
      onLink={onLink}
    />
  ) : (
    <PlayerFrame
      src={block.src}
      title={translate('general.inAppCamera.video')}
      width={width}
      height={Math.round((width * 9) / 16)}
    />
  )
