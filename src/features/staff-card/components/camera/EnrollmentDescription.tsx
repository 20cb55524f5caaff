import { useEffect, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { MotionView } from '@/design-system/feedback/MotionView'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { FaceIdFrontalIcon } from '@/design-system/icons/FaceIdFrontalIcon'
import { FaceIdMaskIcon } from '@/design-system/icons/FaceIdMaskIcon'
import { FaceIdSkewIcon } from '@/design-system/icons/FaceIdSkewIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { announce } from '@/foundation/helpers/announce'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import type { EnrollmentStep, ProcessStatus } from '../../model/CaptureProcess'
import { FACE_BOUNDING_CORNER_DURATION, Y_MOVE_CORNER_FRAME } from './frameConstants'

const ASKED: Partial<Record<EnrollmentStep, { Icon?: IconComponent; text: TextKey }>> = {
  stabilize: { text: 'staffCard.quiboFace.holdFaceInFrame' },
  frontal: { Icon: FaceIdFrontalIcon, text: 'staffCard.quiboFace.lookStraight' },
  skewed: { Icon: FaceIdSkewIcon, text: 'staffCard.quiboFace.skewFace' },
  masked: { Icon: FaceIdMaskIcon, text: 'staffCard.quiboFace.lookStraightWithMask' },
}

const SPEAKING: ProcessStatus[] = ['ready', 'verifying', 'loading']

const slide = (from: number, to: number) => ({
  from: { y: from },
  to: { y: to },
  duration: FACE_BOUNDING_CORNER_DURATION,
  delay: 100,
})
const below = slide(-Y_MOVE_CORNER_FRAME, 0)
/** Moves the text up to the ring once the mask has closed. */
const underRing = slide(0, -Y_MOVE_CORNER_FRAME)
const unmoved = slide(0, 0)

type Props = {
  processStatus: ProcessStatus
  enrollStep: EnrollmentStep
  errorCode: number
  style?: StyleProp<ViewStyle>
}

const Played = ({ source }: { source: typeof lotties.loading }) => (
  <LottieView source={source} style={styles.animation} />
)

function Instruction({ processStatus, enrollStep, reason }: Props & { reason?: string }) {
  if (processStatus === 'verified') return <Played source={lotties.successLinear} />
  const isLoading = processStatus === 'loading'
  const isAsking = processStatus === 'ready' || processStatus === 'verifying'
  const asked = isAsking ? ASKED[enrollStep] : undefined
  if (!isLoading && !asked) return null
  const text = isLoading ? 'staffCard.processing' : asked!.text
  const Icon = asked?.Icon
  return (
    <>
      {isLoading ? <Played source={lotties.loading} /> : null}
      {Icon ? <Icon /> : null}
      <BaseText variant="subtitle1" fontStyle="bold" style={styles.text}>
        {enrollStep === 'stabilize' && !isLoading ? (reason ?? translate(text)) : translate(text)}
      </BaseText>
    </>
  )
}

/** Tells the user in front of the camera what to do, and what was wrong with the last frame. */
export function EnrollmentDescription(props: Props) {
  useLanguage()
  const { processStatus, enrollStep, errorCode, style } = props
  const isSettling = enrollStep === 'stabilize'
  const hasMoved = useRef(false)
  if (!isSettling) hasMoved.current = true
  const back = hasMoved.current ? below : unmoved
  const reason = errorCode
    ? translate('staffCard.statusCode', { context: String(errorCode), defaultValue: '' })
    : undefined
  const asked = ASKED[enrollStep]?.text
  // Does not change while a frame is processed, so that an instruction is spoken to its end.
  const spoken = asked && SPEAKING.includes(processStatus) ? reason || translate(asked) : undefined
  useEffect(() => {
    if (spoken) announce(spoken, false)
  }, [spoken])
  return (
    <MotionView motion={isSettling ? back : underRing} style={[styles.block, style]}>
      <View aria-live="polite" style={styles.block}>
        <Instruction {...props} reason={reason} />
        {reason && !isSettling ? (
          <BaseText variant="body1" status="error" style={styles.text}>
            {reason}
          </BaseText>
        ) : null}
      </View>
    </MotionView>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.XS, paddingHorizontal: Spacing.L },
  animation: { width: 50, height: 50 },
  text: { textAlign: 'center' },
})
