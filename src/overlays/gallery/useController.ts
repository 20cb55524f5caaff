import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { createController, type GalleryState } from './galleryState'

const controllers = new WeakMap<GalleryState, ReturnType<typeof createController>>()

/** The controller of the gallery that contains the calling component. */
export function useController() {
  const state = useLocalStateContext<GalleryState>()
  const controller = controllers.get(state) ?? createController(state)
  controllers.set(state, controller)
  return controller
}
