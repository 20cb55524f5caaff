import { Colors } from '@/design-system/theme/tokens'
import { TileText, type TileTextProps } from './TileText'

/** The link to a request in the company's web portal. */
export const LinkTile = ({ color = Colors.orange_03, ...rest }: Pick<TileTextProps, 'content' | 'color'>) => (
  <TileText txTitle="work.link" link numberOfLines={1} color={color} {...rest} />
)
