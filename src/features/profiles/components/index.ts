// What other features may draw of people. Apart from the feature's own index, so that code without a screen does
// not load it.
export { UserOverview, type UserOverviewProps } from './UserOverview'
