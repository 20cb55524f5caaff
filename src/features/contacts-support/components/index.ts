// What other features may draw of support services.
export {
  SupportServiceOverview,
  type SupportServiceOverviewProps,
  serviceDescription,
} from './SupportServiceOverview'
