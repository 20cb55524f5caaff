import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CameraAttachment } from '@/design-system/icons/CameraAttachment'
import { ContactAttachment } from '@/design-system/icons/ContactAttachment'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { FileAttachment } from '@/design-system/icons/FileAttachment'
import { ImageAttachment } from '@/design-system/icons/ImageAttachment'
import { SchedulePostIcon } from '@/design-system/icons/SchedulePostIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { AttachmentOptions } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import type { TextKey } from '@/i18n/textKeys'
import { useKeyboardHeight } from '@/overlays/hosts/useKeyboardHeight'
import { keyboard } from '@/platform/keyboard'
import type { PostDestination } from '../model/CreateFeedState'
import { useLocalState } from '../model/createComposer'
import { Riding } from './Riding'

export type AttachOption = (typeof AttachmentOptions)[number]

type Props = { onChooseOption: (option: AttachOption) => void; onHeightChange: (height: number) => void }

const entries: Record<AttachOption, { Icon: IconComponent; label: TextKey; isForGuides?: boolean }> = {
  Camera: { Icon: CameraAttachment, label: 'supportCenter.takePhoto' },
  Storage: { Icon: ImageAttachment, label: 'supportCenter.chooseGallery' },
  File: { Icon: FileAttachment, label: 'orvex.post.file' },
  Contact: { Icon: ContactAttachment, label: 'orvex.post.addContact', isForGuides: true },
  Options: { Icon: SchedulePostIcon, label: 'orvex.post.schedulePost', isForGuides: true },
}

/** Whether the destination is a group in which the author is an administrator or expert. */
const isGuide = ({ type, data }: PostDestination) =>
  type === 'Group' && (data.role === 'ADMIN' || data.role === 'EXPERT')

/** The height of the panel above an open keyboard, where it shows only a row of icons. */
export const HEIGHT_AREA_KEYBOARD_SHOWN = 64
/** The radius of the panel's upper corners. The post is visible behind them. */
export const AREA_RADIUS = 20
const ICON_STEP = 50
const TOP = Spacing.XXXL
const ROW = 24
const GAP = 20

/** The panel with the buttons that add attachments, a contact or a schedule to the post. */
export const FeedAttachArea = observer(function FeedAttachArea({ onChooseOption, onHeightChange }: Props) {
  const { destination } = useLocalState()
  const { bottom } = useCustomInset()
  const isKeyboardOpen = useKeyboardHeight() > 0
  const [height, setHeight] = useState(0)
  const options = AttachmentOptions.filter((option) => !entries[option].isForGuides || isGuide(destination))

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    setHeight(nativeEvent.layout.height)
    requestAnimationFrame(() => onHeightChange(nativeEvent.layout.height))
  }
  const choose = (option: AttachOption) => {
    // `waitForKeyboardHidden` must be called while the keyboard is still open.
    waitForKeyboardHidden(() => onChooseOption(option))
    keyboard.dismiss()
  }
  return (
    <Riding isAboveKeyboard y={height - HEIGHT_AREA_KEYBOARD_SHOWN} style={styles.place}>
      <View
        testID="attach-area"
        style={[styles.panel, { paddingBottom: bottom + Spacing.L }]}
        onLayout={measure}
      >
        {options.map((option, index) => {
          const { Icon, label } = entries[option]
          const toStrip = index === 0 ? -FontSize.L : FontSize.L - (TOP + index * (ROW + GAP))
          return (
            <Riding key={option} x={index * ICON_STEP} y={toStrip} style={styles.row}>
              <Touchable
                hitSlop={reach}
                accessibilityLabel={translate(label)}
                style={isKeyboardOpen ? styles.iconOnly : styles.whole}
                onPress={() => choose(option)}
              >
                <Icon width={ROW} height={ROW} color={option === 'Options' ? Colors.green_03 : undefined} />
                <Riding opacity={0} style={styles.label}>
                  <BaseText variant="subtitle2" fontStyle="medium" multilangKey={label} />
                </Riding>
              </Touchable>
            </Riding>
          )
        })}
      </View>
    </Riding>
  )
})

const reach = { top: 10, bottom: 10 }

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  panel: {
    gap: GAP,
    paddingTop: TOP,
    paddingHorizontal: Spacing.L,
    borderTopLeftRadius: AREA_RADIUS,
    borderTopRightRadius: AREA_RADIUS,
    backgroundColor: Colors.white_01,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.08)',
  },
  row: { height: ROW, flexDirection: 'row' },
  whole: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // The invisible labels of the other icons must not receive the touches for this one.
  iconOnly: { width: ROW, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-only' },
  // Keeps the labels in one line while they fade out, although the buttons are already narrow.
  label: { minWidth: 240, marginLeft: Spacing.M, pointerEvents: 'none' },
})
