import { observer } from 'mobx-react-lite'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import type { CreateFeedState } from '../model/CreateFeedState'

type Props = { state: CreateFeedState; onPress: () => void }

/** The header renders this button outside the composer's context, so it receives the state as a prop. */
export const CreateFeedPostButton = observer(function CreateFeedPostButton({ state, onPress }: Props) {
  const { primary } = useTheme()
  return (
    <Button.Text
      testID="post-button"
      multilangLabel="orvex.post.actionPost"
      disabled={!state.isPostValid}
      labelStyle={[styles.label, { color: primary }]}
      style={styles.button}
      onPress={onPress}
    />
  )
})

const styles = StyleSheet.create({
  button: { marginRight: Spacing.L, marginBottom: Spacing.S },
  label: { fontSize: FontSize.L },
})
