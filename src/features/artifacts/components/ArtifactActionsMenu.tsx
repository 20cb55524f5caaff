import { CopyIcon } from '@/design-system/icons/CopyIcon'
import { DeleteIcon } from '@/design-system/icons/DeleteIcon'
import { Download } from '@/design-system/icons/Download'
import { ShareIcon } from '@/design-system/icons/ShareIcon'
import { translate } from '@/design-system/text/translate'
import { DropdownMenu } from '@/overlays/menus/DropdownMenu'
import type { Box } from '@/overlays/menus/placeMenu'

type Props = {
  /** The position of the button that the menu opens from. Undefined while the menu is closed. */
  box?: Box
  close: () => void
  downloadExtensions: string[]
  canShare: boolean
  canDelete: boolean
  onCopy: () => void
  onDownload: (extension: string) => void
  onShare: () => void
  onDelete: () => void
}

/** The header's dropdown menu with the actions for an artifact. */
export const ArtifactActionsMenu = ({ box, close, ...props }: Props) => (
  <DropdownMenu
    testID="artifact-menu"
    width={220}
    box={box}
    close={close}
    entries={[
      { Icon: CopyIcon, label: 'general.copy', onPress: props.onCopy },
      ...props.downloadExtensions.map((extension) => ({
        Icon: Download,
        text: `${translate('copilot.download_as')} ${extension.toUpperCase()}`,
        onPress: () => props.onDownload(extension),
      })),
      props.canShare && { Icon: ShareIcon, label: 'copilot.share_artifact', onPress: props.onShare },
      props.canDelete && {
        Icon: DeleteIcon,
        label: 'general.delete',
        isDanger: true,
        onPress: props.onDelete,
      },
    ]}
  />
)
