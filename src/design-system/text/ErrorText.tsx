import { useEffect } from 'react'
import { announce } from '@/foundation/helpers/announce'
import { BaseText, type BaseTextProps } from './BaseText'
import { translate } from './translate'

type Props = Omit<BaseTextProps, 'children'> & { children?: string }

/** The error message of a form field. Screen readers speak it when it appears. */
export function ErrorText({ children, ...look }: Props) {
  const text = look.multilangKey ? translate(look.multilangKey) : children
  useEffect(() => {
    if (text) announce(text)
  }, [text])
  return (
    <BaseText status="error" aria-live="polite" {...look}>
      {children}
    </BaseText>
  )
}
