/**
 * The parameters of every route by its name; `undefined` where a route takes none. Each area adds its own:
 *   declare module '@/foundation/navigation/routeParams' { interface RouteParams { userDetail: { domain: string } } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas
export interface RouteParams {}
export type RouteName = keyof RouteParams

/** The arguments behind a route's name: required only where the route cannot do without them. */
export type ParamsOf<
  Name extends RouteName,
  More extends unknown[] = [],
> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name], ...More]
  : [params: RouteParams[Name], ...More]

/** The parameters of a route that holds other pages: the one to show. */
export type PageWithin<Name extends RouteName> = {
  [Page in Name]: { screen: Page; params?: RouteParams[Page] }
}[Name]
