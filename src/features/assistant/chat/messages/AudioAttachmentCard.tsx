import { useIsFocused } from '@react-navigation/native'
import type { AudioStatus } from 'expo-audio'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FileTypeIcon } from '@/design-system/files/FileTypeIcon'
import { Download } from '@/design-system/icons/Download'
import { PauseIcon } from '@/design-system/icons/PauseIcon'
import { PlayIcon } from '@/design-system/icons/PlayIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { AiChatbotServices } from '../../services/AiChatbotServices'
import { formatDuration } from '../../services/fileFigures'
import { FileNames } from './FileNames'
import { SeekSlider } from './SeekSlider'
import { Sound, type SoundHandle } from './Sound'
import { useCardAddress } from './useCardAddress'

/** An audio file with a player in its card. */
export function AudioAttachmentCard({ item }: { item: UserAttachmentItem }) {
  const { fileName, mimeType } = item
  const { address, setAddress, requestView, fetchView } = useCardAddress(item)
  const [isPlaying, setIsPlaying] = useState(false)
  const [duration, setDuration] = useState(0)
  const [time, setTime] = useState(0)
  const isDragging = useRef(false)
  /** Whether the last press has resumed a URL that the server may have let expire. */
  const mayBeExpired = useRef(false)
  const sound = useRef<SoundHandle>(null)

  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) setIsPlaying(false)
  }, [isFocused])

  const start = async () => {
    const view = await fetchView()
    if (!view) return
    setAddress(view.viewUrl)
    setIsPlaying(true)
  }
  const follow = (status: AudioStatus) => {
    if (status.duration) setDuration(status.duration)
    if (status.didJustFinish) {
      setIsPlaying(false)
      setTime(0)
      sound.current?.seek(0)
    } else if (status.error) {
      setIsPlaying(false)
      if (item.uri) return
      setAddress(undefined)
      // If the new URL fails too, only the next press requests another.
      if (isPlaying && mayBeExpired.current) void start()
      mayBeExpired.current = false
    } else if (!isDragging.current) setTime(status.currentTime)
  }
  const [play, isFetching] = useOneCall(async () => {
    if (!address) return start()
    mayBeExpired.current = !isPlaying
    setIsPlaying(!isPlaying)
  })
  const [download, isDownloading] = useOneCall(async () => {
    try {
      // `address` may have expired.
      const source = item.uri || (await requestView())?.viewUrl
      if (source) await AiChatbotServices.downloadAndShareFile(source, fileName, mimeType)
    } catch {
      showSnackBar({ txMessage: 'copilot.download_failed' })
    }
  })

  const Icon = isPlaying ? PauseIcon : PlayIcon
  return (
    <View style={styles.card} testID="audio-card">
      <View style={styles.row}>
        <FileTypeIcon mimeType={mimeType} fileName={fileName} size={32} />
        <FileNames item={item} />
        <Touchable
          hitSlop={8}
          disabled={isDownloading}
          accessibilityLabel={`${translate('copilot.download')} ${fileName}`}
          style={styles.control}
          onPress={download}
        >
          <Download width={18} height={18} />
        </Touchable>
      </View>
      <View style={styles.player}>
        <Touchable
          hitSlop={8}
          disabled={isFetching}
          accessibilityLabel={translate(isPlaying ? 'general.spoken.pause' : 'general.spoken.play')}
          style={styles.control}
          onPress={play}
        >
          <Icon width={16} height={16} color={Colors.text} />
        </Touchable>
        <BaseText textColor={Colors.grey_05} style={styles.time}>
          {`${formatDuration(time)} / ${formatDuration(duration)}`}
        </BaseText>
        <SeekSlider
          value={time}
          max={duration || 1}
          disabled={!address}
          onDragStart={() => {
            isDragging.current = true
          }}
          onRelease={(seconds) => {
            isDragging.current = false
            setTime(seconds)
            sound.current?.seek(seconds)
          }}
        />
      </View>
      {address ? (
        <Sound
          key={address}
          ref={sound}
          address={address}
          isPlaying={isPlaying}
          onStatus={follow}
          onSilence={() => setIsPlaying(false)}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    width: responsiveWidth(260),
    padding: Spacing.S,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: 12,
    backgroundColor: AppTheme.neutral_1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  control: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  player: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderRadius: 20,
    backgroundColor: AppTheme.neutral_3,
  },
  time: { minWidth: 62, fontVariant: ['tabular-nums'] },
})
