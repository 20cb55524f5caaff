import { useEffect } from 'react'
import { sheetStack } from './sheetStack'

type Leaving = { data: { action: { type: string } }; preventDefault(): void }
// `any`, because the general navigation type only lists its own event names.
type ScreenNavigation = { addListener(event: any, listener: (event: any) => void): () => void }

/** Actions that go back. A sign-out replaces all screens and is never blocked. */
const STEPS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP', 'POP_TO']

/** For screens with stacked sheets. Going back while a sheet is open only closes the sheets. */
export function useStackGuard(navigation: ScreenNavigation) {
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event: Leaving) => {
        if (sheetStack.sheets.length === 0 || !STEPS_BACK.includes(event.data.action.type)) return
        event.preventDefault()
        sheetStack.dismissAll()
      }),
    [navigation],
  )
}
