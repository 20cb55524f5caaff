import { BaseText, type BaseTextProps } from './BaseText'

/**
 * The name of a record in a row, a card or a section header. Limited to two lines, so that a long name does
 * not push other content away.
 */
export const NameText = ({ numberOfLines = 2, ...rest }: BaseTextProps) => (
  <BaseText {...rest} numberOfLines={numberOfLines} />
)
