const TIMEOUT_MS = 5000

/** Asks the page that is shown and waits for its next message; the empty text when none comes in time. */
export function createProbe(run: (script: string) => void) {
  let complete: ((answer: string) => void) | undefined
  return {
    ask: (script: string) =>
      new Promise<string>((resolve) => {
        complete = resolve
        setTimeout(() => resolve(''), TIMEOUT_MS)
        run(script)
      }),
    answer: (message: string) => {
      complete?.(message)
      complete = undefined
    },
  }
}
