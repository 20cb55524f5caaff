import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'

export const SubmitButton = observer(function SubmitButton() {
  const { isSubmitting, hasEdit, onSubmitSave } = useStores().introductionStore
  const { bottom, keyboardExcludeInset } = useCustomInset()
  return (
    <KeyboardTrackingView excludeBottomInset={keyboardExcludeInset} style={styles.bar}>
      <View style={[styles.button, { marginBottom: bottom }]}>
        <Button
          multilangLabel="general.save"
          disabled={isSubmitting || !hasEdit}
          isLoading={isSubmitting}
          onPress={onSubmitSave}
        />
      </View>
    </KeyboardTrackingView>
  )
})

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white_01, borderTopWidth: 1, borderTopColor: Colors.white_06 },
  button: { flexDirection: 'row', paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
})
