import type { Theme } from '../areas/feed/texts/themes'

/** Width and height of every picture in posts, and the topics that it fits. */
export const PICTURES = {
  'mountain-lake': { size: [1200, 800], themes: ['outing', 'health'] },
  'misty-hills': { size: [1200, 800], themes: ['outing', 'green', 'city'] },
  'snow-peak': { size: [900, 1200], themes: ['outing', 'health'] },
  'sunset-sea': { size: [1200, 750], themes: ['outing', 'city'] },
  'island-morning': { size: [1600, 900], themes: ['outing', 'city'] },
  'rice-terraces': { size: [1200, 900], themes: ['green', 'outing', 'city'] },
  forest: { size: [1200, 800], themes: ['green', 'health', 'outing'] },
  'night-ridge': { size: [900, 1200], themes: ['outing', 'city'] },
  'city-dusk': { size: [1200, 800], themes: ['city', 'customers', 'workplace'] },
  'city-night': { size: [900, 1200], themes: ['city', 'security'] },
  'city-morning': { size: [1200, 800], themes: ['city', 'customers', 'health'] },
  'skyline-wide': { size: [2000, 800], themes: ['city', 'customers'] },
  coffee: { size: [1200, 900], themes: ['food', 'welcome', 'workplace'] },
  noodles: { size: [1000, 1000], themes: ['food'] },
  oranges: { size: [1200, 800], themes: ['food', 'health'] },
  cake: { size: [1000, 1000], themes: ['food', 'celebration'] },
  balloons: { size: [900, 1200], themes: ['celebration', 'welcome'] },
  gifts: { size: [1200, 900], themes: ['celebration', 'customers'] },
  trophy: { size: [1000, 1000], themes: ['celebration', 'customers'] },
  'desk-morning': { size: [1200, 800], themes: ['workplace', 'launch', 'learning', 'welcome'] },
  books: { size: [1000, 1000], themes: ['learning'] },
  plants: { size: [900, 1200], themes: ['workplace', 'green'] },
  workshop: { size: [1200, 800], themes: ['learning', 'launch'] },
  'chart-growth': { size: [1200, 800], themes: ['launch', 'customers', 'learning'] },
  rocket: { size: [900, 1200], themes: ['launch'] },
  padlock: { size: [1000, 1000], themes: ['security'] },
  servers: { size: [1200, 800], themes: ['security', 'launch'] },
  dumbbells: { size: [1200, 800], themes: ['health'] },
  parcels: { size: [1200, 800], themes: ['customers', 'workplace'] },
  lanterns: { size: [1200, 800], themes: ['city', 'celebration'] },
  'team-call': { size: [1280, 720], themes: ['welcome', 'learning', 'launch', 'customers'] },
  'team-faces': { size: [1000, 1000], themes: ['welcome', 'celebration', 'outing'] },
} satisfies Record<string, { size: [number, number]; themes: Theme[] }>
export type Picture = keyof typeof PICTURES

export const picturesOf = (theme: Theme) =>
  (Object.keys(PICTURES) as Picture[]).filter((name) =>
    (PICTURES[name].themes as readonly Theme[]).includes(theme),
  )

export const VIDEOS = {
  'sea-waves': { size: [960, 540], themes: ['outing', 'health'] },
  'city-lights': { size: [540, 960], themes: ['city', 'customers'] },
  'over-the-hills': { size: [960, 540], themes: ['green', 'outing', 'celebration'] },
  'growing-chart': { size: [720, 720], themes: ['launch', 'learning', 'customers', 'security'] },
} satisfies Record<string, { size: [number, number]; themes: Theme[] }>

export const videosOf = (theme: Theme) =>
  (Object.keys(VIDEOS) as (keyof typeof VIDEOS)[]).filter((name) =>
    (VIDEOS[name].themes as readonly Theme[]).includes(theme),
  )

export const DOCUMENTS = [
  'travel-guide.pdf',
  'team-day-plan.docx',
  'quarter-numbers.xlsx',
  'release-notes.txt',
]
