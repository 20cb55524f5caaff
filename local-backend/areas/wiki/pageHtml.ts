import MarkdownIt from 'markdown-it'
import { PICTURES } from '../../seed/pictures'

type Surroundings = { media: (path: string) => string }

const sizeOf = (path: string) =>
  PICTURES[path.replace(/^\w+\/|\.\w+$/g, '') as keyof typeof PICTURES]?.size ?? [1200, 800]

const writer = new MarkdownIt({ typographer: true })
const { rules } = writer.renderer

// The page has a title of its own, and a phone little room: headings begin two levels lower.
for (const rule of ['heading_open', 'heading_close'] as const) {
  rules[rule] = (tokens, index) => {
    const level = Number(tokens[index]?.tag.slice(1)) + 2
    return rule === 'heading_open' ? `<h${level}>` : `</h${level}>\n`
  }
}

// Pages look as the wiki's editor saves them: pictures and tables in figures.
rules.table_open = () => '<figure class="table"><table>'
rules.table_close = () => '</table></figure>'
// One without attributes would lose its look on the way to the reader.
rules.blockquote_open = () => '<blockquote class="quote">'
rules.image = (tokens, index, options, env, self) => {
  const { media } = env as Surroundings
  const path = String(tokens[index]?.attrGet('src'))
  const film = /^videos\/(.+)\.mp4$/.exec(path)?.[1]
  if (film) return `<iframe src="${media(`player/${film}`)}"></iframe>`
  const [width, height] = sizeOf(path)
  const legend = self.renderInline(tokens[index]?.children ?? [], options, env)
  return `<figure class="image"><img src="${media(path)}" width="${width}" height="${height}" alt=""><figcaption>${legend}</figcaption></figure>`
}

/** One paragraph. */
export const lineHtml = (markdown: string) => `<p>${writer.renderInline(markdown)}</p>`

export const documentAddress = (id: string) => `https://staff.zuridor.example/wiki/document?id=${id}`

/** Markdown as a page of the wiki's editor. `wiki:id` leads to another document. */
export const pageHtml = (markdown: string, media: (path: string) => string): string =>
  writer
    .render(
      markdown.replace(/\(wiki:([\w-]+)\)/g, (_link, id: string) => `(${documentAddress(id)})`),
      { media },
    )
    // A picture on a line of its own is no paragraph.
    .replace(/<p>(<(?:figure|iframe)[\s\S]*?<\/(?:figure|iframe)>)<\/p>/g, '$1')
    .trim()
