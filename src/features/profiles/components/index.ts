// What other features may draw of people. Apart from the feature's own index, so that code without a screen does
// not load it.
export { ConnectView } from './ConnectView'
export type { Contact } from './ContactCard'
export { CoverAndBannerImage } from './CoverAndBannerImage'
export { HeaderUserDetailSke } from './HeaderUserDetailSke'
export { type Choosable, PeoplePicker, type PeoplePickerProps } from './PeoplePicker'
export { UserOverview, type UserOverviewProps } from './UserOverview'
