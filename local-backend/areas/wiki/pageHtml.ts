import MarkdownIt from 'markdown-it'
import { PICTURES } from '../../seed/pictures'

type Surroundings = { media: (path: string) => string }

const sizeOf = (path: string) =>
  PICTURES[path.replace(/^\w+\/|\.\w+$/g, '') as keyof typeof PICTURES]?.size ?? [1200, 800]

const writer = new MarkdownIt({ typographer: true })
const { rules } = writer.renderer

// Headings start two levels lower, because the page has its own title and phones are small.
for (const rule of ['heading_open', 'heading_close'] as const) {
  rules[rule] = (tokens, index) => {
    const level = Number(tokens[index]?.tag.slice(1)) + 2
    return rule === 'heading_open' ? `<h${level}>` : `</h${level}>\n`
  }
}

// Like the wiki's editor, puts pictures and tables into figures.
rules.table_open = () => '<figure class="table"><table>'
rules.table_close = () => '</table></figure>'
// The app converts a blockquote without attributes to a paragraph.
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

/** Renders one paragraph. */
export const lineHtml = (markdown: string) => `<p>${writer.renderInline(markdown)}</p>`

export const documentAddress = (id: string) => `https://staff.zuridor.example/wiki/document?id=${id}`

/** Renders Markdown to the HTML of the wiki's editor. `wiki:id` is a link to another document. */
export const pageHtml = (markdown: string, media: (path: string) => string): string =>
  writer
    .render(
      markdown.replace(/\(wiki:([\w-]+)\)/g, (_link, id: string) => `(${documentAddress(id)})`),
      { media },
    )
    // Remove the paragraph around a picture or video on its own line.
    .replace(/<p>(<(?:figure|iframe)[\s\S]*?<\/(?:figure|iframe)>)<\/p>/g, '$1')
    .trim()
