// Components for other features. They are not in the feature's `index.ts`, so that code without UI does not
// load them.
export { ConnectView } from './ConnectView'
export type { Contact } from './ContactCard'
export { CoverAndBannerImage } from './CoverAndBannerImage'
export { HeaderUserDetailSke } from './HeaderUserDetailSke'
export { type Choosable, PeoplePicker, type PeoplePickerProps } from './PeoplePicker'
export { UserOverview, type UserOverviewProps } from './UserOverview'
