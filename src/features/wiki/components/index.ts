// Components of the wiki that other features may import.
export { Article, type ArticleProps } from './Article'
export { HEIGHT_ARTICLE } from './articleSize'
export { BreadcrumbWikiDoc, type BreadcrumbWikiDocProps } from './BreadcrumbWikiDoc'
