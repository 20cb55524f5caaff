// What other features may draw of the search. Apart from the feature's own index, so that code without a screen does
// not load it.
export { ColleagueChooser } from './ColleagueChooser'
