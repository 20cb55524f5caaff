import { View } from 'react-native'
import { Markdown } from '@/design-system/markdown/Markdown'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { showMedia } from '@/overlays/hosts/calls'
import { answerRules, pressLink } from '../markdownActions'

const rules = answerRules((source) => showMedia([{ id: source, path: source, type: 'image' }]))

/** A text from the assistant's steps, as opposed to its answer. */
export const StepText = ({ text }: { text: string }) => (
  <View style={styles.text}>
    <Markdown content={text} rules={rules} onLinkPress={pressLink} />
  </View>
)

// Cancels the bottom margin of the last paragraph.
const styles = StyleSheet.create({ text: { marginBottom: -Spacing.S } })
