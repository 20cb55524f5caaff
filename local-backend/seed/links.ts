import { createHash } from 'node:crypto'

const PAGES = [
  {
    host: 'www.openstreetmap.org',
    title: 'A map that everybody draws',
    description: 'Streets, paths and places, kept up by people who walk them.',
    picture: 'city-dusk',
  },
  {
    host: 'handbook.zuridor.example',
    title: 'The zuRidor handbook',
    description: 'How we work, decide, travel and take time off, in one place.',
    picture: 'desk-morning',
  },
  {
    host: 'academy.zuridor.example',
    title: 'zuRidor Academy: new courses this month',
    description: 'Short lessons from colleagues, forty minutes at most, in six languages.',
    picture: 'workshop',
  },
  {
    host: 'status.zuridor.example',
    title: 'All systems are running',
    description: 'Live status of the tools that we use every day.',
    picture: 'chart-growth',
  },
  {
    host: 'green.zuridor.example',
    title: 'Half the paper, twice the trees',
    description: 'What nine offices changed in one year, with numbers.',
    picture: 'forest',
  },
]

export const LINKS = PAGES.map((page) => `https://${page.host}/`)

/** The preview of a web page. For pages outside the demo it is made from the URL. */
export function linkPreview(url: string, media: (path: string) => string) {
  const { hostname, pathname } = new URL(url)
  const page = PAGES.find((each) => each.host === hostname)
  const words = decodeURIComponent(pathname.split('/').filter(Boolean).at(-1) ?? '').replace(/[-_]+/g, ' ')
  return {
    linkId: createHash('sha1').update(url).digest('hex').slice(0, 16),
    url,
    title: page?.title ?? (words || hostname),
    description: page?.description ?? hostname,
    thumbnail: page ? media(`posts/${page.picture}.webp`) : '',
  }
}
