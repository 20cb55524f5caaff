// What other features may draw of people to turn to and of support services.
export { HorizontalContactBar, type ReachableContact } from './HorizontalContactBar'
export { SupportContactsSection, type SupportContactsSectionProps } from './SupportContactsSection'
export {
  SupportServiceOverview,
  type SupportServiceOverviewProps,
  serviceDescription,
} from './SupportServiceOverview'
export { UserContactCard, type UserContactCardProps } from './UserContactCard'
