import { BaseText, type BaseTextProps } from '@/design-system/text/BaseText'

type Props = Pick<BaseTextProps, 'variant' | 'textColor' | 'style'> & { children: string }

/** Shows text between `**` markers in bold. */
export const BoldMarkupText = ({ children, ...look }: Props) => (
  <BaseText {...look}>
    {String(children)
      .split(/\*\*(.+?)\*\*/g)
      .map((part, index) =>
        index % 2 ? (
          <BaseText key={index} variant={look.variant} textColor={look.textColor} fontStyle="semi-bold">
            {part}
          </BaseText>
        ) : (
          part
        ),
      )}
  </BaseText>
)
