import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { MEDIA_FOLDER } from '../../routes/media'
import type { Lang } from '../../seed/languages'

/** URL of a design's screenshot in that language, or null if there is none. */
export function pictureOf(design: string, lang: Lang, media: (path: string) => string) {
  const path = `artifacts/${design}-${lang}.webp`
  return existsSync(join(MEDIA_FOLDER, path)) ? media(path) : null
}
