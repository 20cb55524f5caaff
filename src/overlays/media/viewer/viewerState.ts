import { action, observable } from 'mobx'

/** Observed by the page counter and the video pages, so that the viewer itself does not re-render. */
export function createViewerState(initIndex: number) {
  const state = observable({
    /** The visible page. Does not change while the viewer fades out. */
    page: initIndex,
    isClosing: false,
    /** -1 as soon as the viewer starts to close, so that no video plays. */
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
