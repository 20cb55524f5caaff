import { useNavigation } from '@react-navigation/native'
import { useMemo, useRef } from 'react'

/**
 * For a screen that writes its state into its route parameters, so that a reload in the browser restores it.
 * An effect that depends on the parameters calls `takeTold` and does nothing if the screen itself has changed
 * them.
 */
export function useParamWriter<Params extends object>() {
  const navigation = useNavigation()
  const isTold = useRef(false)
  return useMemo(
    () => ({
      /** Each call must change a dependency of that effect, or the effect would ignore the next change. */
      tell(params: Params) {
        isTold.current = true
        navigation.setParams(params as never)
      },
      takeTold() {
        const was = isTold.current
        isTold.current = false
        return was
      },
    }),
    [navigation],
  )
}
