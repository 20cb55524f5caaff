import { type RouteProp, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import { FaceAnimation } from '../components/intro/FacePage'
import { EnrollmentStatus } from '../model/EnrollmentStatus'
import { type StaffCardScreens, useOpenCamera, useScreenOfStatus } from './staffCardRoutes'
import { useAgreeReveal } from './useAgreeReveal'

const SCREEN_PADDING = Spacing.L
const appearing = fadeIn(300)

function Policy() {
  const [text] = useState(() => translate('staffCard.privacy.content'))
  return <TextCKEditor htmlSource={text} width={deviceWidth - 2 * SCREEN_PADDING} />
}

const AgreeFooter = observer(function AgreeFooter() {
  const openCamera = useOpenCamera('normal')
  const { approver, isFetchingEnroll, enrollmentStatus } = useStores().faceEnrollmentStore
  const isEnrolled = enrollmentStatus !== EnrollmentStatus.NotEnrolled
  return (
    <>
      <Button
        multilangLabel="staffCard.privacy.agree"
        disabled={!approver || isFetchingEnroll || isEnrolled}
        onPress={openCamera}
      />
      <BaseText status="info" multilangKey="staffCard.privacy.agree_desc" style={styles.centred} />
    </>
  )
})

const ConsentForm = observer(function ConsentForm() {
  useScreenOfStatus('staffCardPrivacy')
  const { bottom } = useCustomInset()
  const reveal = useAgreeReveal()
  const items = [styles.items, { paddingBottom: bottom }]
  return (
    <>
      <View ref={reveal.scroll} style={styles.scroll}>
        <ScrollView {...reveal.scrollEvents} contentContainerStyle={styles.content}>
          <View style={styles.head}>
            <FaceAnimation source={lotties.faceRecognition} />
            <BaseText
              variant="h3"
              fontStyle="bold"
              multilangKey="staffCard.privacy.title"
              style={styles.centred}
            />
          </View>
          <Policy />
          <View style={{ height: reveal.footerHeight }} />
        </ScrollView>
      </View>
      <View
        ref={reveal.footer}
        onLayout={reveal.handleFooterLayout}
        pointerEvents={reveal.isShown ? 'auto' : 'none'}
        aria-hidden={!reveal.isShown}
        style={styles.footer}
      >
        {reveal.isShown ? (
          <MotionView motion={appearing} style={items}>
            <AgreeFooter />
          </MotionView>
        ) : (
          <View style={[items, styles.hidden]}>
            <AgreeFooter />
          </View>
        )}
      </View>
    </>
  )
})

/** The policy on enrolled faces: alone, or with the button that agrees to it and opens the camera. */
export function StaffCardPrivacy() {
  const { params } = useRoute<RouteProp<StaffCardScreens, 'staffCardPrivacy'>>()
  const { faceEnrollmentStore } = useStores()
  useEffect(() => void faceEnrollmentStore.fetchEnrollData(), [faceEnrollmentStore])
  return (
    <ScreenRootView testID={TestIDs.staffcard.privacy.screen} onRefresh={faceEnrollmentStore.fetchEnrollData}>
      {params?.mode === 'content-only' ? (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Policy />
        </ScrollView>
      ) : (
        <ConsentForm />
      )}
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingHorizontal: SCREEN_PADDING },
  head: { alignItems: 'center', gap: Spacing.S, paddingBottom: Spacing.L },
  centred: { textAlign: 'center' },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  items: {
    gap: Spacing.S,
    paddingTop: Spacing.XS,
    paddingHorizontal: SCREEN_PADDING,
    backgroundColor: Colors.background,
  },
  hidden: { opacity: 0 },
})
