// What other features may use of the search.
export { SearchServices, suggestedColleagues } from './services/SearchServices'
