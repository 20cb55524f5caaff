import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { CentredDialog } from '../dialogs/CentredDialog'

export type McpOAuthWebViewModalProps = {
  visible: boolean
  /** The connector's name. */
  title?: string
  /** Where people sign in to the service behind the connector. */
  url?: string
  onClose: () => void
  onSuccess: () => void
}

/** Stands for the sign-in page of a connector, which is not part of the app yet. */
export const McpOAuthWebViewModal = ({ visible, title, url, onClose }: McpOAuthWebViewModalProps) =>
  visible && url ? (
    <CentredDialog onClose={onClose}>
      <BaseText variant="subtitle1" fontStyle="semi-bold">
        {title}
      </BaseText>
      <BaseText variant="subtitle2" multilangKey="orvex.events.comingSoon" />
      <Button wrapContent outline multilangLabel="general.close" onPress={onClose} />
    </CentredDialog>
  ) : null
