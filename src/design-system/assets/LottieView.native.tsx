import Player from 'lottie-react-native'
import { useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import type { LottieViewProps } from './lottieTypes'
import { useLottieDocument } from './useLottieDocument'

/** A vector animation of the registry `lotties`. Give it a size through `style`. */
export function LottieView(props: LottieViewProps) {
  const { source, colorFilters, autoPlay = true, loop = true, progress, onAnimationFinish, ref } = props
  const document = useLottieDocument(source, colorFilters)
  const player = useRef<Player>(null)

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.reset(),
  }))

  return (
    <View style={props.style} testID={props.testID}>
      {document ? (
        <Player
          ref={player}
          source={document}
          autoPlay={autoPlay && progress === undefined}
          loop={loop}
          speed={props.speed}
          progress={progress}
          onAnimationFinish={(wasCancelled) => {
            if (!wasCancelled) onAnimationFinish?.()
          }}
          style={fill}
        />
      ) : null}
    </View>
  )
}

const fill = { width: '100%', height: '100%' } as const
