import { italicFace, monospace } from '@/design-system/text/systemFaces'
import { StyleSheet } from '@/design-system/theme/styles'
import {
  AppTheme,
  Colors,
  FontFamily,
  FontSize,
  headingStyle,
  Radius,
  Spacing,
  variantStyle,
} from '@/design-system/theme/tokens'

const heading = { color: Colors.black_03, marginTop: Spacing.XS, marginBottom: Spacing.S }

/** Markdown styles for the assistant's answers. */
export const markdownStyles = StyleSheet.create({
  text: {
    ...variantStyle.subtitle2,
    color: Colors.black_03,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.MS,
    lineHeight: 20,
  },
  paragraph: { marginBottom: Spacing.S },
  h1: { ...headingStyle.h1, ...heading },
  h2: { ...headingStyle.h2, ...heading },
  h3: { ...headingStyle.h3, ...heading },
  h4: { ...headingStyle.h4, ...heading },
  h5: { ...headingStyle.h5, ...heading },
  h6: { ...headingStyle.h6, ...heading },
  strong: { fontFamily: FontFamily.bold, fontWeight: '700' },
  em: italicFace,
  s: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
  code_inline: { fontFamily: monospace, fontSize: 13, backgroundColor: AppTheme.neutral_4 },
  hr: { height: 1, marginVertical: Spacing.MS, backgroundColor: Colors.grey_05 },
  blockquote: {
    marginBottom: Spacing.S,
    // Equals the bottom margin of the last paragraph.
    paddingTop: Spacing.S,
    paddingLeft: Spacing.M,
    borderLeftWidth: 3,
    borderLeftColor: AppTheme.neutral_5,
    borderRadius: Radius.XXS,
  },
  list: { gap: Spacing.XXS, marginBottom: Spacing.XXS },
  afterList: { height: Spacing.XS },
  item: { flexDirection: 'row' },
  marker: { minWidth: 20, paddingRight: Spacing.XXS },
  itemBody: { flex: 1, gap: Spacing.XXS },
})

export type MarkdownStyles = typeof markdownStyles
