export interface Connector {
  id: string
  code: string
  name: string
  description: string
  icon: string
  status: 'CONNECTED' | 'NOT_CONNECTED' | 'ERROR' | 'EXPIRED'
  isEnabled: boolean
  /** Connecting opens a sign-in page. */
  hasSignIn: boolean
}

/** code | name | what it gives the assistant | icon | status | "page" for a sign-in page */
const CONNECTORS = `
calendar|Calendar|Finds free time and plans meetings|calendar|CONNECTED|
mail|Mail|Reads and drafts messages|envelope|CONNECTED|
wiki|Wiki|Searches the company's pages|book|CONNECTED|
boards|Boards|Looks after cards and to-dos|kanban|NOT_CONNECTED|page
drive|Cloud drive|Opens documents that you may see|cloud|NOT_CONNECTED|
meetings|Video meetings|Joins, records and sums up|camera|NOT_CONNECTED|page
warehouse|Data warehouse|Answers questions with numbers|database|EXPIRED|page
repositories|Repositories|Reads code and pull requests|git-branch|ERROR|
`

export const seedConnectors = (media: (path: string) => string): Connector[] =>
  CONNECTORS.trim()
    .split('\n')
    .map((row, index) => {
      const [code = '', name = '', description = '', icon, status, signIn] = row.split('|')
      return {
        id: `connector-${index + 1}`,
        code,
        name,
        description,
        icon: media(`agents/${icon}.svg`),
        status: status as Connector['status'],
        isEnabled: index !== 2,
        hasSignIn: signIn === 'page',
      }
    })
