import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { TextInput } from '@/design-system/inputs/TextInput'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { ErrorText } from '@/design-system/text/ErrorText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import type { HrModule } from '../../model/otpMutations'
import { ResendControl } from './ResendControl'
import { useSmsOtpVerify } from './useSmsOtpVerify'

/** The form for a code of the type selected in the store. */
export const CodeForm = observer(function CodeForm({ module }: { module: HrModule }) {
  useLanguage()
  const { hrProfileStore: store } = useStores()
  const { otpType, messageError, changeMessageError } = store
  const isSms = otpType === 'SMS'
  const field = useRefTextInput()
  const [code, setCode] = useState('')

  const received = useSmsOtpVerify(isSms)
  useEffect(() => {
    if (!received) return
    setCode(received)
    field.current?.setText(received)
  }, [received, field])

  const check = () => {
    const { isLoading, variables } = isSms ? store.verifySmsOtpMutation : store.verifyOrvexOtpMutation
    // The code may be valid for one request only: after a second tap it would be reported as wrong.
    if (isLoading && variables.request?.code === code) return
    if (isSms) store.verifySmsOtpMutation.mutate({ request: { code, challenge: store.challenge, module } })
    else store.verifyOrvexOtpMutation.mutate({ request: { code, module } })
  }
  const label = translate('profile.enterOtpCode', { otpType })
  return (
    <View style={styles.form}>
      <TextInput
        ref={field}
        secureTextEntry
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        keyboardType={isSms ? 'number-pad' : 'default'}
        returnKeyType="done"
        placeholder={label}
        accessibilityLabel={label}
        showBtnClearText={false}
        textStyle={styles.code}
        styleWrapper={styles.field}
        onChangeText={(text) => {
          setCode(text)
          changeMessageError()
        }}
      />
      <View style={styles.below}>
        {messageError ? <ErrorText multilangKey={messageError} style={styles.error} /> : null}
        {isSms ? <ResendControl /> : null}
      </View>
      <View style={styles.button}>
        <Button multilangLabel="profile.signIn" disabled={!code} onPress={check} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch' },
  field: { height: 48, borderRadius: 8 },
  code: { textAlign: 'center' },
  // High enough for the error and the resend button, so that the sign-in button does not move.
  below: { minHeight: 76, alignItems: 'center', gap: Spacing.XS, paddingTop: Spacing.S },
  error: { textAlign: 'center' },
  button: { flexDirection: 'row' },
})
