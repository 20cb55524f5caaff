type Source<Answer> = {
  /** What the rows depend on besides the page. */
  filter: () => object
  ask: (page: number) => Promise<Answer>
  /** The first page counts as a refresh, any other as going on. */
  onStart: (page: number) => void
  onAnswer: (answer: Answer, page: number) => void
  onFail?: (page: number) => void
  onEnd: () => void
}

/**
 * The pages of a list whose filter can change at any time. One page is asked for at a time, and the rows always
 * belong to one filter: an answer for an earlier one is dropped and the first page is asked for anew.
 */
export function createPages<Answer>({ filter, ask, onStart, onAnswer, onFail, onEnd }: Source<Answer>) {
  const current = () => JSON.stringify(filter())
  let running: object | undefined
  /** The filter that the held rows belong to. */
  let held: string | undefined

  async function load(wanted: number) {
    if (running) return
    const run = {}
    running = run
    let page = wanted
    let asked: string
    do {
      asked = current()
      if (asked !== held) page = 0
      onStart(page)
      try {
        const answer = await ask(page)
        if (running !== run) return
        if (asked === current()) {
          onAnswer(answer, page)
          held = asked
        }
      } catch {
        if (running !== run) return
        if (asked === current()) onFail?.(page)
      }
    } while (asked !== current())
    running = undefined
    onEnd()
  }

  return {
    load,
    /** What is under way is for nobody any more. */
    forget() {
      running = undefined
      held = undefined
    },
  }
}
