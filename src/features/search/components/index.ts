// Components of the search that other features may import. Separate from the feature's `index.ts`, so that
// code without a UI does not load them.
export { ColleagueChooser } from './ColleagueChooser'
