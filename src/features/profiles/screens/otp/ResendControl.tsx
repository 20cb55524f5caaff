import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'

const WAIT_SECONDS = 60

/** The button that requests another SMS, at most once a minute. */
export const ResendControl = observer(function ResendControl() {
  const { isRunCountDown, changeIsRunCountDown, resendSMSOtp } = useStores().hrProfileStore
  const [seconds, setSeconds] = useState(WAIT_SECONDS)

  useEffect(() => {
    if (!isRunCountDown) return
    const end = Date.now() + WAIT_SECONDS * 1000
    const ticker = setInterval(() => {
      // Not a count of the ticks, which stop while the user looks for the SMS in another app.
      const left = Math.round((end - Date.now()) / 1000)
      if (left > 0) setSeconds(left)
      else changeIsRunCountDown(false)
    }, 1000)
    return () => {
      clearInterval(ticker)
      setSeconds(WAIT_SECONDS)
    }
  }, [isRunCountDown, changeIsRunCountDown])

  return (
    <Button.Text
      multilangLabel={isRunCountDown ? 'general.resendWithCount' : 'general.resend'}
      multiLangOptions={{ number: seconds }}
      disabled={isRunCountDown}
      keepOpacity
      labelStyle={isRunCountDown && styles.waiting}
      onPress={() => void resendSMSOtp()}
    />
  )
})

const styles = StyleSheet.create({ waiting: { color: Colors.grey_05 } })
