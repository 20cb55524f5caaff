/** Passes a result from a screen to its caller: `askFor` opens the screen, and the screen calls `give`. */
export function createAnswer<T>() {
  let resolve: ((answer?: T | Promise<T>) => void) | undefined
  /** Call without a value when the screen was closed. Later calls are ignored. */
  const give = (answer?: T | Promise<T>) => {
    resolve?.(answer)
    resolve = undefined
  }
  const askFor = (openScreen: () => void) =>
    new Promise<T | undefined>((settle) => {
      give()
      resolve = settle
      openScreen()
    })
  return { give, askFor }
}
