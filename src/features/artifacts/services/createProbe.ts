const TIMEOUT_MS = 5000

/** Runs scripts in a page and resolves with its next message, or with an empty string after a timeout. */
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
