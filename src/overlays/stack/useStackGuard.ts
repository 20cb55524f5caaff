import { useEffect } from 'react'
import { sheetStack } from './sheetStack'

type Leaving = { data: { action: { type: string } }; preventDefault(): void }
// Loose in the event's name, as the general navigation type lists only its own.
type ScreenNavigation = { addListener(event: any, listener: (event: any) => void): () => void }

/** Steps back. A sign-out puts other screens in place of all, and is never held up. */
const STEPS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP', 'POP_TO']

/** For a screen with a stack of sheets: whoever goes back while one is open closes the sheets first. */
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
