import { getRootState, pop } from '@/foundation/navigation/navigationService'

/** A deleted project's page goes, with all that was opened from it; somebody who is elsewhere by then stays there. */
export function leaveProject(projectId: string) {
  const routes = getRootState()?.routes ?? []
  const index = routes.findIndex(
    ({ name, params }) =>
      name === 'projectDetail' && (params as { id?: string } | undefined)?.id === projectId,
  )
  if (index > 0) pop(routes.length - index)
}
