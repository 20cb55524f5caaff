// What other features may import, except components: those are exported from `components`.
export { SearchServices, suggestedColleagues } from './services/SearchServices'
