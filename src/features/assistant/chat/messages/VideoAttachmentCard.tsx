import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Gradient } from '@/design-system/feedback/Gradient'
import { PlayOutlineIcon } from '@/design-system/icons/PlayOutlineIcon'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { showMedia } from '@/overlays/hosts/calls'
import { posterOf, registerUrlVideoHandle, removeUrlVideoHandle } from '@/overlays/media/videoPosterQueue'
import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { useCardAddress } from './useCardAddress'

/** Keeps the name readable on a bright picture. */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)']

/** Returns a thumbnail of the video, or undefined until it has been created. */
function useThumbnail(address?: string) {
  const [made, setMade] = useState<{ address: string; uri: string }>()
  useEffect(() => {
    if (!address || posterOf(address)) return
    const listener = {
      onMade: ({ uri }: { uri: string }) => setMade({ address, uri }),
      onFailed: () => undefined,
    }
    registerUrlVideoHandle(address, listener)
    return () => removeUrlVideoHandle(address, listener)
  }, [address])
  if (!address) return undefined
  return posterOf(address)?.uri ?? (made?.address === address ? made.uri : undefined)
}

export function VideoAttachmentCard({ item }: { item: UserAttachmentItem }) {
  const { address, setAddress, fetchView } = useCardAddress(item)
  const thumbnail = useThumbnail(address)
  const [open, isFetching] = useOneCall(async () => {
    // A URL from the server expires, so that of an earlier press may no longer work.
    const path = item.uri || (await fetchView())?.viewUrl
    if (!path) return
    setAddress(address ?? path)
    showMedia([{ id: path, path, type: 'video', thumbnail }])
  })
  return (
    <Touchable
      testID="video-card"
      accessibilityLabel={item.fileName}
      disabled={isFetching}
      style={styles.card}
      onPress={open}
    >
      {thumbnail ? <Picture source={thumbnail} style={styles.still} /> : null}
      <View>
        <PlayOutlineIcon width={56} height={56} />
      </View>
      <View style={styles.caption}>
        {thumbnail ? <Gradient colors={SHADE} towards="bottom" /> : null}
        <BaseText numberOfLines={1} textColor={Colors.white_01}>
          {item.fileName}
        </BaseText>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    width: 260,
    height: 146.25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.black_01,
  },
  still: absoluteFill,
  caption: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: responsiveWidth(10),
    paddingVertical: responsiveHeight(8),
  },
})
