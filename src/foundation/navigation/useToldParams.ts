import { useNavigation } from '@react-navigation/native'
import { useMemo, useRef } from 'react'

/**
 * For a screen that keeps in its route what it shows by now, so that a reload returns to it. An effect that follows the
 * route asks whether the change came from here: then it has nothing to do.
 */
export function useToldParams<Params extends object>() {
  const navigation = useNavigation()
  const isTold = useRef(false)
  return useMemo(
    () => ({
      /** Each call has to change something that the effect depends on. */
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
