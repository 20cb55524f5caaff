import { BaseText, type BaseTextProps } from './BaseText'

/** What something is called, in a row, a card or above a section: a long name must not push the rest away. */
export const NameText = ({ numberOfLines = 2, ...rest }: BaseTextProps) => (
  <BaseText {...rest} numberOfLines={numberOfLines} />
)
