// Components for contacts and support services that other features may import.
export { HorizontalContactBar, type ReachableContact } from './HorizontalContactBar'
export { SupportContactsSection, type SupportContactsSectionProps } from './SupportContactsSection'
export {
  SupportServiceOverview,
  type SupportServiceOverviewProps,
  serviceDescription,
} from './SupportServiceOverview'
export { UserContactCard, type UserContactCardProps } from './UserContactCard'
