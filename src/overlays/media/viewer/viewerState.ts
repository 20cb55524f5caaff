import { action, observable } from 'mobx'

/** What the counter and the video pages follow, without the viewer being drawn again. */
export function createViewerState(initIndex: number) {
  const state = observable({
    /** The page in view; it stays while the viewer fades out. */
    page: initIndex,
    isClosing: false,
    /** -1 as soon as the viewer closes: no video is the current one then. */
    get currentIndex(): number {
      return this.isClosing ? -1 : this.page
    },
  })
  return Object.assign(state, {
    show: action((page: number) => {
      state.page = page
    }),
    close: action(() => {
      state.isClosing = true
    }),
  })
}

export type ViewerState = ReturnType<typeof createViewerState>
