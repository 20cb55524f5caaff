import { Fragment, useRef } from 'react'
import { Pressable, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FadeLayer } from '@/design-system/feedback/FadeLayer'
import { CopyIcon } from '@/design-system/icons/CopyIcon'
import { DeleteIcon } from '@/design-system/icons/DeleteIcon'
import { Download } from '@/design-system/icons/Download'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { ShareIcon } from '@/design-system/icons/ShareIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { Portal } from '@/overlays/hosts/portal'

export type MenuPosition = { top: number; right: number }

type Props = {
  /** In the window; none while the menu is closed. */
  position?: MenuPosition
  downloadExtensions: string[]
  canShare: boolean
  canDelete: boolean
  onClose: () => void
  onCopy: () => void
  onDownload: (extension: string) => void
  onShare: () => void
  onDelete: () => void
}

type Item = { key: string; label: string; Icon: IconComponent; color?: string; run: () => void }

/** What can be done with an artifact, dropped down from the header. */
export function ArtifactActionsMenu(props: Props) {
  const { position, downloadExtensions, canShare, canDelete, onClose, onDownload } = props
  const { character_danger } = useTheme()
  // It keeps its place while it fades out.
  const place = useRef(position)
  if (position) place.current = position

  useBackHandler(() => {
    if (position) onClose()
    return !position
  }, [position, onClose])

  const items: Item[] = [
    { key: 'copy', label: translate('general.copy'), Icon: CopyIcon, run: props.onCopy },
    ...downloadExtensions.map((extension) => ({
      key: `download-${extension}`,
      label: `${translate('copilot.download_as')} ${extension.toUpperCase()}`,
      Icon: Download,
      run: () => onDownload(extension),
    })),
    ...(canShare
      ? [{ key: 'share', label: translate('copilot.share_artifact'), Icon: ShareIcon, run: props.onShare }]
      : []),
    ...(canDelete
      ? [
          {
            key: 'delete',
            label: translate('general.delete'),
            Icon: DeleteIcon,
            color: character_danger,
            run: props.onDelete,
          },
        ]
      : []),
  ]
  return (
    <Portal hostName={PortalHostName.Dropdown}>
      <FadeLayer isShown={Boolean(position)}>
        <Pressable accessibilityRole="none" tabIndex={-1} style={styles.beside} onPress={onClose} />
        <View role="menu" testID="artifact-menu" style={[styles.card, place.current]}>
          {items.map(({ key, label, Icon, color = Colors.black_03, run }, index) => (
            <Fragment key={key}>
              {index ? <View style={styles.line} /> : null}
              <Touchable
                accessibilityRole="menuitem"
                style={styles.item}
                onPress={() => {
                  onClose()
                  run()
                }}
              >
                <Icon width={18} height={18} color={color} />
                <BaseText variant="body1" textColor={color}>
                  {label}
                </BaseText>
              </Touchable>
            </Fragment>
          ))}
        </View>
      </FadeLayer>
    </Portal>
  )
}

const styles = StyleSheet.create((theme) => ({
  beside: { ...absoluteFill, cursor: 'auto' },
  card: {
    position: 'absolute',
    width: 220,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.16)',
  },
  line: { height: 1, backgroundColor: theme.neutral_4 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 46,
    paddingHorizontal: Spacing.L,
  },
}))
