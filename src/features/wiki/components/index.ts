// What other features may draw of the wiki.
export { Article, type ArticleProps } from './Article'
export { HEIGHT_ARTICLE } from './articleSize'
export { BreadcrumbWikiDoc, type BreadcrumbWikiDocProps } from './BreadcrumbWikiDoc'
