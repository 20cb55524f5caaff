import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useRef } from 'react'
import { ScrollView } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { OtpIcon } from '@/design-system/icons/OtpIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { runAfterInteractions } from '@/platform/interactions'
import type { HrModule } from '../../model/otpMutations'
import { CodeForm } from './CodeForm'

/** Asks for a one-time code before the HR record opens. */
const AuthenticationOTP = observer(function AuthenticationOTP({
  route,
}: {
  route: { params: { module: HrModule } }
}) {
  const { otpType, changeOtpType, cleanOtpHandler } = useStores().hrProfileStore
  const navigation = useNavigation()
  const scroll = useRef<ScrollView>(null)
  // Clears the error of a code check that failed after this screen was last closed.
  useLayoutEffect(cleanOtpHandler, [cleanOtpHandler])
  useEffect(
    () => navigation.addListener('beforeRemove', () => void runAfterInteractions(cleanOtpHandler)),
    [navigation, cleanOtpHandler],
  )
  return (
    <KeyboardPadding excludeBottomInset={0} style={styles.screen}>
      <ScrollView
        ref={scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        // On small phones, the open keyboard leaves room for the field and the buttons only.
        onLayout={() => scroll.current?.scrollToEnd({ animated: false })}
      >
        <OtpIcon />
        {/* A code of one type is invalid for the other, so `key` resets the form. */}
        <CodeForm key={otpType} module={route.params.module} />
        <Button.Text
          multilangLabel="profile.useOtpType"
          multiLangOptions={{ otpType: otpType === 'SMS' ? 'Orvex' : 'SMS' }}
          onPress={changeOtpType}
        />
      </ScrollView>
    </KeyboardPadding>
  )
})

export default AuthenticationOTP

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  content: { alignItems: 'center', gap: Spacing.XXL, paddingHorizontal: Spacing.L, paddingVertical: 40 },
})
