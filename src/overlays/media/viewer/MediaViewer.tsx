import { observer } from 'mobx-react-lite'
import { type Ref, useCallback, useImperativeHandle, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { StatusBar } from '@/platform/status-bar'
import type { MediaItem as MediaRecord } from '../../hosts/types'
import { firstMediaSize, SQUARE } from '../firstMediaSize'
import { gridTiles } from '../gridLayout'
import { MediaItem } from './MediaItem'
import { ViewerSurface } from './ViewerSurface'
import { createViewerState, type ViewerState } from './viewerState'

export type MediaViewerProps = {
  mediaList: MediaRecord[]
  initIndex: number
  onClosed: () => void
  ref: Ref<{ close(): void }>
}

const heightOf = (media?: MediaRecord) =>
  !media || media.type === 'video'
    ? 0
    : gridTiles({ count: 1, first: firstMediaSize([media]) ?? SQUARE, width: deviceWidth })[0].height

const Counter = observer(({ state, count }: { state: ViewerState; count: number }) => (
  <View style={styles.counter}>
    <BaseText variant="body1">{`${state.page + 1} / ${count}`}</BaseText>
  </View>
))

/** Full-screen pages with one picture or video each. Mounted from opening to closing. */
export default function MediaViewer({ mediaList, initIndex, onClosed, ref }: MediaViewerProps) {
  const { top } = useCustomInset()
  const [state] = useState(() => createViewerState(initIndex))
  const [isClosing, setIsClosing] = useState(false)
  const close = useCallback(() => {
    state.close() // before the fade-out, so that a playing video stops immediately
    setIsClosing(true)
  }, [state])
  useImperativeHandle(ref, () => ({ close }), [close])

  const count = mediaList.length
  return (
    <>
      <StatusBar barStyle="light-content" />
      <ViewerSurface
        count={count}
        initIndex={initIndex}
        pictureHeight={(index) => heightOf(mediaList[index])}
        renderPage={(index) => <MediaItem media={mediaList[index]} index={index} state={state} />}
        isClosing={isClosing}
        onClosed={onClosed}
        onClose={close}
        onIndexChange={state.show}
        controls={
          <View style={[styles.controls, { paddingTop: top }]} pointerEvents="box-none">
            <Touchable
              hitSlop={10}
              accessibilityLabel={translate('general.close')}
              style={styles.close}
              onPress={close}
            >
              <CloseOutlinedIcon width={22} height={22} color={Colors.black_01} />
            </Touchable>
            {count > 1 ? <Counter state={state} count={count} /> : null}
          </View>
        }
      />
    </>
  )
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  close: { padding: 5, borderRadius: 50, backgroundColor: Colors.white_01 },
  counter: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 40,
    backgroundColor: Colors.white_01,
  },
})
