import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { CentredDialog } from '../dialogs/CentredDialog'

type Props = { visible: boolean; onClose: () => void }

/** Stands for the drawers that are not part of the app yet. */
export const DrawerPlaceholder = ({ visible, onClose }: Props) =>
  visible ? (
    <CentredDialog onClose={onClose} style={styles.box}>
      <BaseText variant="subtitle1" fontStyle="medium" multilangKey="orvex.events.comingSoon" />
      <Button wrapContent outline multilangLabel="general.close" style={styles.close} onPress={onClose} />
    </CentredDialog>
  ) : null

const styles = StyleSheet.create({
  box: { width: '80%', alignItems: 'center' },
  close: { alignSelf: 'center' },
})
