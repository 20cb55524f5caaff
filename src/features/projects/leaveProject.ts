import { getRootState, pop } from '@/foundation/navigation/navigationService'

/** Closes a deleted project's screen and all screens above it. Does nothing if that screen is not open. */
export function leaveProject(projectId: string) {
  const routes = getRootState()?.routes ?? []
  const index = routes.findIndex(
    ({ name, params }) =>
      name === 'projectDetail' && (params as { id?: string } | undefined)?.id === projectId,
  )
  if (index > 0) pop(routes.length - index)
}
