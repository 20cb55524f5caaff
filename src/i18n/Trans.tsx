import { cloneElement, Fragment, type ReactElement, type ReactNode } from 'react'
import { i18n } from '@/i18n/i18n'
import { type MarkupPart, splitMarkup, textWithMarkup } from '@/i18n/markup'
import { useLanguage } from '@/i18n/useLanguage'

type Components = ReactElement[] | Record<string, ReactElement>

type TransProps = {
  i18nKey: string
  /** The options of `t`: named values, `context`, `count`, `lng`. */
  values?: Record<string, unknown>
  context?: string
  /** Components for the tags in the text: an array for <0>…</0>, an object for <name>…</name> and <br/>. */
  components?: Components
}

const renderPart = (part: MarkupPart, components: Components): ReactNode => {
  if (part.tag === undefined) return part.text
  const component = (components as Record<string, ReactElement | undefined>)[part.tag]
  if (part.tag === 'br') return component ?? '\n'
  return component ? cloneElement(component, undefined, part.text) : part.text
}

/** Renders a translation that contains inline tags. Must be inside a text component of the caller. */
export function Trans({ i18nKey, values, context, components = [] }: TransProps) {
  useLanguage()
  const parts = splitMarkup(textWithMarkup(i18n.t, i18nKey, { ...values, ...(context ? { context } : null) }))
  return parts.map((part, index) => <Fragment key={index}>{renderPart(part, components)}</Fragment>)
}
