import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseRoundedIcon } from '@/design-system/icons/CloseRoundedIcon'
import { Download } from '@/design-system/icons/Download'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { formatFileSize } from '@/foundation/helpers/figures'
import { shortenFileName } from '@/foundation/helpers/plainText'
import { getIconFile } from './getIconFile'

export type FileAttachmentProps = {
  fileName: string
  /** In bytes. */
  size?: number
  /** Shortens a long name, but keeps its extension. */
  isHandleShortenName?: boolean
  removeAble?: boolean
  onPressRemove?: () => void
  downloadable?: boolean
  onPressDownload?: () => void
  onPress?: () => void
}

/** One file that is attached or can be downloaded. */
export function FileAttachment(props: FileAttachmentProps) {
  const { fileName, size } = props
  const name = props.isHandleShortenName ? shortenFileName(fileName) : fileName
  // The extension is a separate text, so that it stays visible even if the shortened name does not fit.
  const end = name === fileName ? name.length : name.lastIndexOf('.')
  const weight = size ? `(${formatFileSize(size)})` : undefined
  return (
    <View style={styles.chip}>
      <Touchable activeOpacity={1} disabled={!props.onPress} style={styles.file} onPress={props.onPress}>
        {getIconFile(name)}
        <View style={styles.texts}>
          <View style={styles.name}>
            <BaseText variant="body1" fontStyle="semi-bold" numberOfLines={1} style={styles.stem}>
              {name.slice(0, end)}
            </BaseText>
            {end < name.length ? (
              <BaseText variant="body1" fontStyle="semi-bold">
                {name.slice(end)}
              </BaseText>
            ) : null}
          </View>
          {weight ? <BaseText textColor={Colors.grey_16}>{weight}</BaseText> : null}
        </View>
      </Touchable>
      {props.removeAble ? (
        <Touchable
          hitSlop={10}
          accessibilityLabel={`${translate('general.remove')} ${name}`}
          onPress={props.onPressRemove}
        >
          <CloseRoundedIcon />
        </Touchable>
      ) : props.downloadable ? (
        <Touchable
          hitSlop={10}
          accessibilityLabel={`${translate('copilot.download')} ${name}`}
          onPress={props.onPressDownload}
        >
          <Download />
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minWidth: 150,
    paddingHorizontal: Spacing.L,
    borderRadius: 8,
    backgroundColor: Colors.grey_15,
  },
  file: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingVertical: Spacing.M,
  },
  texts: { flex: 1 },
  name: { flexDirection: 'row' },
  stem: { flexShrink: 1 },
})
