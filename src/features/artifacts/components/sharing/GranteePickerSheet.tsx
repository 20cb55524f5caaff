import { useState } from 'react'
import { Modal } from 'react-native'
import { DotsLoading } from '@/design-system/feedback/DotsLoading'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { ColleagueChooser } from '@/features/search/components'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { StatusBar } from '@/platform/status-bar'

type Props = {
  initialGrantees: Colleague[]
  onClose: () => void
  onApply: (people: Colleague[]) => void
}

/** Selects the colleagues who may open a link. Closing discards the selection unless it was applied. */
export const GranteePickerSheet = ({ visible, ...props }: Props & { visible: boolean }) => (
  <Modal
    visible={visible}
    animationType="slide"
    // On iPhones, a full-screen modal would keep the white status bar of the artifact.
    presentationStyle="overFullScreen"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={props.onClose}
  >
    <ModalContent style={styles.content}>
      <StatusBar barStyle="dark-content" />
      <Picker {...props} />
    </ModalContent>
  </Modal>
)

function Picker({ initialGrantees, onClose, onApply }: Props) {
  const { top } = useCustomInset()
  const [chosen, setChosen] = useState(initialGrantees)
  // In a browser, the sheet below would also handle the back press. Returning false prevents that.
  useBackHandler(() => {
    onClose()
    return false
  }, [onClose])
  const apply = () => {
    onApply(chosen)
    onClose()
  }
  return (
    <KeyboardPadding excludeBottomInset={0} style={[styles.window, { paddingTop: top }]}>
      <NewTemplateHeaderSheet
        txTitle="copilot.access_specific_people"
        isLeftAlignTitle
        isShowCloseIcon
        onClose={onClose}
      />
      <ColleagueChooser
        chosen={chosen}
        onChange={setChosen}
        txPlaceholder="copilot.search_employee_placeholder"
        txHint="copilot.add_specific_people_hint"
        hintColor={AppTheme.orange_11}
        searchingView={<DotsLoading duration={600} size={10} spacing={4} />}
        txNobody="general.noResultWereFound"
        onApply={apply}
      />
    </KeyboardPadding>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  window: { flex: 1, backgroundColor: Colors.white_01 },
})
