import { useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, PanResponder, type PanResponderGestureState, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { FocusAwareStatusBar } from '@/foundation/hooks/FocusAwareStatusBar'
import { goBack } from '@/foundation/navigation/navigationService'
import { stepBack } from '@/foundation/navigation/stepBack'
import { cutPart } from '@/platform/image-crop'
import { PictureActions } from '../camera/PictureActions'
import { SignButton } from '../camera/SignButton'
import { type CropRequest, cropAnswer } from './cropPicture'
import { fill, MIDDLE, move, type Place, partInFrame, type Size } from './cropPlace'

const SPACE_AROUND = 32
const ZOOM_STEP = 1.25
/** Width of the shade around the frame. Wider than any screen, so that it covers everything outside. */
const SHADE = 1500

/** Lets the user move and zoom a picture behind a fixed frame, which the picture always fills. */
export default function CropPictureScreen({ route }: { route: { params: CropRequest } }) {
  const { path, isRound, title, ...size } = route.params
  const { top } = useSafeAreaInsets()
  const [room, setRoom] = useState<Size>()
  const [natural, setNatural] = useState<Size>()
  const [place, setPlace] = useState(MIDDLE)
  useEffect(() => () => cropAnswer.give(), [])

  const scale = room
    ? Math.min((room.width - SPACE_AROUND) / size.width, (room.height - SPACE_AROUND) / size.height)
    : 0
  const frame = { width: size.width * scale, height: size.height * scale }
  const picture = fill(natural ?? size, frame)
  const moveBy = (by: Partial<Place>) =>
    setPlace((held) => move(held, { x: 0, y: 0, zoom: 1, ...by }, picture, frame))

  const panHandlers = useFingers(moveBy)
  /** Zooms with the mouse wheel in a browser. */
  const wheel = { onWheel: ({ deltaY }: WheelEvent) => moveBy({ zoom: Math.exp(-deltaY / 500) }) }
  const giveUp = () => {
    cropAnswer.give(Promise.reject(new Error('The picture cannot be read')))
    goBack()
  }
  const finish = () => {
    cropAnswer.give(cutPart(path, partInFrame(place, picture, frame), size))
    goBack()
  }

  const shade = { top: -SHADE, right: -SHADE, bottom: -SHADE, left: -SHADE, borderWidth: SHADE }
  return (
    <View style={[styles.root, { paddingTop: top + 16 }]} testID="crop-picture">
      <FocusAwareStatusBar barStyle="light-content" />
      <BaseText fontStyle="semi-bold" textColor={Colors.white_01} multilangKey={title} style={styles.title} />
      <View
        style={styles.stage}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
        {...panHandlers}
        {...wheel}
      >
        <View style={[styles.frame, frame]}>
          <View
            style={{
              opacity: natural ? 1 : 0,
              pointerEvents: 'none', // otherwise a mouse would drag the image file
              transform: [{ translateX: place.x }, { translateY: place.y }, { scale: place.zoom }],
            }}
          >
            <Picture
              source={path}
              contentFit="fill"
              style={picture}
              onLoad={({ source }) => setNatural({ width: source.width, height: source.height })}
              onError={giveUp}
            />
          </View>
          <View style={[styles.shade, shade, { borderRadius: isRound ? SHADE + frame.width / 2 : 0 }]} />
        </View>
      </View>
      <View style={styles.zoom}>
        <SignButton sign="−" label="−" onPress={() => moveBy({ zoom: 1 / ZOOM_STEP })} />
        <SignButton sign="+" label="+" onPress={() => moveBy({ zoom: ZOOM_STEP })} />
      </View>
      <PictureActions
        drop={{ testID: 'crop-cancel', label: 'general.cancel', onPress: () => stepBack() }}
        use={{
          testID: 'crop-done',
          label: 'general.done',
          disabled: !natural,
          onPress: () => stepBack(finish),
        }}
      />
    </View>
  )
}

/** One finger moves the picture, two fingers also zoom it. */
function useFingers(onMove: (by: Place) => void) {
  const latest = useRef(onMove)
  latest.current = onMove
  const [{ panHandlers }] = useState(() => {
    let last = { dx: 0, dy: 0, distance: 0 }
    const follow = ({ nativeEvent }: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
      const [one, other] = nativeEvent.touches
      const distance = other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0
      const zoom = distance && last.distance ? distance / last.distance : 1
      latest.current({ x: dx - last.dx, y: dy - last.dy, zoom })
      last = { dx, dy, distance }
    }
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        last = { dx: 0, dy: 0, distance: 0 }
      },
      onPanResponderMove: follow,
      onPanResponderTerminationRequest: () => false,
    })
  })
  return panHandlers
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.black_01 },
  title: { zIndex: 1, fontSize: 17, lineHeight: 28, textAlign: 'center' },
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    // Without this, a pinch in a browser zooms the whole page.
    touchAction: 'none',
    userSelect: 'none',
  },
  frame: { alignItems: 'center', justifyContent: 'center' },
  shade: {
    position: 'absolute',
    borderColor: 'rgba(0, 0, 0, 0.6)',
    // Without this, iOS draws such a wide border into a bitmap of 400 MB.
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  zoom: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingTop: 12 },
})
