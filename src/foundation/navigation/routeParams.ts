/**
 * Maps each route to its parameters, `undefined` for none. Each feature area declares its own:
 *   declare module '@/foundation/navigation/routeParams' { interface RouteParams { userDetail: { domain: string } } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the feature areas declare its members
export interface RouteParams {}
export type RouteName = keyof RouteParams

/** The arguments that follow a route's name. Optional if the route's type allows `undefined`. */
export type ParamsOf<
  Name extends RouteName,
  More extends unknown[] = [],
> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name], ...More]
  : [params: RouteParams[Name], ...More]

/** The parameters of a route that contains other pages: they select the page to show. */
export type PageWithin<Name extends RouteName> = {
  [Page in Name]: { screen: Page; params?: RouteParams[Page] }
}[Name]
