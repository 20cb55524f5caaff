/** The way back to whoever has opened a screen and waits for what it gives. */
export function createAnswer<T>() {
  let resolve: ((answer?: T | Promise<T>) => void) | undefined
  /** Without an answer the screen was left. Only the first one counts. */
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
