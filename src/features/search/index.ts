// What other features may use of the search.
export { SearchServices } from './services/SearchServices'
