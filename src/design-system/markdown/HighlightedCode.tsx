import { Fragment, memo, useMemo } from 'react'
import isEqual from 'react-fast-compare'
import { ScrollView, View } from 'react-native'
import { IconButton } from '@/design-system/buttons/IconButton'
import { BaseText } from '@/design-system/text/BaseText'
import { PlainText } from '@/design-system/text/PlainText'
import { translate } from '@/design-system/text/translate'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, Radius, Spacing, variantStyle } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'
import { type CodeRun, codeRuns } from './codeRuns'

export type HighlightedCodeProps = {
  code: string
  /** Language name after the opening fence; may be empty. */
  language: string
  /** Receives the code as a fenced Markdown block. */
  onPressCopy?: (text: string) => void
}

/** Memoised, so that finished lines do not re-render while more code streams in. */
const CodeLine = memo(function CodeLine({ runs }: { runs: CodeRun[] }) {
  return runs.map(({ text, color }, index) =>
    color ? (
      <PlainText key={index} style={{ color }}>
        {text}
      </PlainText>
    ) : (
      text
    ),
  )
}, isEqual)

/** A code block with syntax colours, its language name and a copy button. */
export const HighlightedCode = memo(function HighlightedCode(props: HighlightedCodeProps) {
  const { code, language, onPressCopy } = props
  const lines = useMemo(() => codeRuns(code, language), [code, language])
  return (
    <View style={styles.frame}>
      <ScrollView
        horizontal
        style={styles.area}
        contentContainerStyle={styles.content}
        showsHorizontalScrollIndicator={device.os !== 'android'}
        indicatorStyle="white"
        endFillColor="white"
      >
        <PlainText style={styles.code}>
          {lines.map((runs, index) => (
            <Fragment key={index}>
              {index ? '\n' : null}
              <CodeLine runs={runs} />
            </Fragment>
          ))}
        </PlainText>
      </ScrollView>
      <View style={styles.header}>
        <BaseText variant="body1" fontStyle="bold" textColor={Colors.white_01} numberOfLines={1}>
          {language}
        </BaseText>
        <IconButton
          icon="CopyWhite"
          hitSlop={10}
          accessibilityLabel={translate('general.copy')}
          onPress={() => onPressCopy?.(`\`\`\`${language}\n${code}\n\`\`\``)}
        />
      </View>
    </View>
  )
})

const HEADER_HEIGHT = 35

const styles = StyleSheet.create({
  frame: { flexShrink: 1, marginVertical: Spacing.XS },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.L,
    borderTopLeftRadius: Radius.S,
    borderTopRightRadius: Radius.S,
    backgroundColor: Colors.neutral_04,
  },
  area: {
    borderRadius: Radius.S,
    backgroundColor: Colors.neutral_03,
    ...inBrowser({ scrollbarWidth: 'thin', scrollbarColor: `${Colors.grey_05} transparent` }),
  },
  content: {
    maxWidth: 600,
    paddingTop: HEADER_HEIGHT + Spacing.XXS,
    paddingBottom: Spacing.L,
    paddingHorizontal: Spacing.L,
  },
  code: {
    ...variantStyle.body1,
    fontFamily: FontFamily.semiBold,
    // Ligatures of this font turn "->" into an arrow and the x of "4x4" into a multiplication sign.
    fontVariant: ['no-common-ligatures', 'no-contextual'],
    color: '#E6E6E6',
  },
})
