import { destroy, type IAnyModelType, isModelType } from 'mobx-state-tree'
import { type ComponentType, createContext, type ReactNode, useContext, useEffect, useState } from 'react'

type Options = { valueType?: 'hook' }

const LocalStateContext = createContext<unknown>(undefined)

function useModelInstance(model: IAnyModelType) {
  const [held] = useState(() => ({ instance: model.create({}), mounted: false }))
  useEffect(() => {
    held.mounted = true
    return () => {
      held.mounted = false
      // Strict mode unmounts and remounts a component at once. Destroy the state only if it stays unmounted.
      queueMicrotask(() => {
        if (!held.mounted) destroy(held.instance)
      })
    }
  }, [held])
  return held.instance
}

const useHookResult = (useInit: () => unknown) => useInit()

// `useState` calls a function once and holds any other value as it is.
const useHeldValue = (init: unknown) => useState(init)[0]

function sourceOf(init: unknown, valueType: Options['valueType']): (init: any) => unknown {
  if (isModelType(init as IAnyModelType)) return useModelInstance
  return valueType === 'hook' && typeof init === 'function' ? useHookResult : useHeldValue
}

type ProviderProps = Options & { init: unknown; children: ReactNode }

export function LocalStateProvider({ init, valueType, children }: ProviderProps) {
  const useLocalState = sourceOf(init, valueType)
  return <LocalStateContext.Provider value={useLocalState(init)}>{children}</LocalStateContext.Provider>
}

/**
 * Gives each mounted instance of a screen its own state: an instance of a state-tree model, the result of a
 * hook on every render (`valueType: 'hook'`), the result of a function called once, or a shared value.
 */
export function withLocalState<Props extends object>(
  init: unknown,
  Screen: ComponentType<Props>,
  { valueType }: Options = {},
) {
  return function Wrapper(props: Props) {
    return (
      <LocalStateProvider init={init} valueType={valueType}>
        <Screen {...props} />
      </LocalStateProvider>
    )
  }
}

/** The local state of the screen that contains the calling component. */
export function useLocalStateContext<State>(): State {
  const state = useContext(LocalStateContext)
  if (!state) throw new Error("Can't found `LocalStateProvider` on your top component!")
  return state as State
}
