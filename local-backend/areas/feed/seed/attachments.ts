import { statSync } from 'node:fs'
import { join } from 'node:path'
import { MEDIA_FOLDER } from '../../../routes/media'
import type { Lang } from '../../../seed/languages'
import { texts } from '../../../seed/languages'
import { LINKS, linkPreview } from '../../../seed/links'
import { localTime } from '../../../seed/localTime'
import { DOCUMENTS, PICTURES, type Picture, picturesOf, VIDEOS, videosOf } from '../../../seed/pictures'
import type { Random } from '../../../seed/random'
import type { Theme } from '../texts/themes'

export type Kind = 'text' | 'picture' | 'pictures' | 'video' | 'file' | 'link' | 'event'

const EVENTS = [
  'Open house|Ngày mở cửa|开放日|วันเปิดบ้าน|開放日|Open house',
  'All-hands meeting|Họp toàn công ty|全员大会|ประชุมทั้งบริษัท|全員大會|Rapat seluruh karyawan',
  'Photo exhibition|Triển lãm ảnh|摄影展|นิทรรศการภาพถ่าย|攝影展|Pameran foto',
  'Question hour with the board|Giờ hỏi đáp cùng ban điều hành|管理层答疑时间|ชั่วโมงถามตอบกับผู้บริหาร|主管問答時間|Jam tanya jawab dengan direksi',
].map(texts)
const ABOUT = texts(
  'Come as you are. Drinks and snacks are provided.|Cứ đến thoải mái nhé. Có sẵn đồ uống và đồ ăn nhẹ.|放松来参加就好，备有饮料和小吃。|มาสบาย ๆ ได้เลย มีเครื่องดื่มและของว่าง|輕鬆來參加就好，備有飲料與點心。|Datang saja apa adanya. Tersedia minuman dan camilan.',
)
const LABEL = texts('Company event|Sự kiện công ty|公司活动|กิจกรรมบริษัท|公司活動|Acara perusahaan')

const HOUR = 3_600_000

export function createAttacher(random: Random, media: (path: string) => string, now: number) {
  /** The latest pictures, which are not repeated as long as others fit. */
  let shown: Picture[] = []
  const fresh = (names: Picture[]) => {
    const waiting = names.filter((name) => !shown.includes(name))
    const name = random.pick(waiting.length ? waiting : names)
    shown = [...shown, name].slice(-12)
    return name
  }
  const picture = (name: Picture) => {
    const [width, height] = PICTURES[name].size
    const image = {
      big: media(`posts/${name}.webp`),
      thumbnail: media(`posts/${name}-small.webp`),
      width,
      height,
    }
    return { type: 'IMAGE', image: [image] }
  }
  const video = (theme: Theme) => {
    const name = random.pick(videosOf(theme))
    if (!name) return picture(fresh(picturesOf(theme)))
    const [width, height] = VIDEOS[name].size
    const film = { url: media(`videos/${name}.mp4`), thumbnail: media(`videos/${name}.webp`), width, height }
    return { type: 'VIDEO', video: film }
  }
  const file = (name: string) => ({
    type: 'FILE',
    file: {
      name,
      url: media(`documents/${name}`),
      size: statSync(join(MEDIA_FOLDER, 'documents', name)).size,
    },
  })

  /** Creates the attachments of a post, once for all of its languages. */
  return (
    kind: Kind,
    theme: Theme,
    groupId: string,
    organizer: string,
  ): ((lang: Lang) => Record<string, unknown>[]) => {
    const suited = picturesOf(theme)
    switch (kind) {
      case 'picture': {
        const one = [picture(fresh(suited))]
        return () => one
      }
      case 'pictures': {
        const others = random
          .shuffle(Object.keys(PICTURES) as Picture[])
          .filter((name) => !suited.includes(name))
        const first = fresh(suited)
        const rest = [...random.shuffle(suited), ...others].filter((name) => name !== first)
        const several = [first, ...rest.slice(0, random.int(1, 6))].map(picture)
        return () => several
      }
      case 'video': {
        const film = [video(theme), ...(random.chance(0.25) ? [picture(fresh(suited))] : [])]
        return () => film
      }
      case 'file': {
        const files = random.sample(DOCUMENTS, random.int(1, 3)).map(file)
        return () => files
      }
      case 'link': {
        const link = [{ type: 'LINK', link: linkPreview(random.pick(LINKS), media) }]
        return () => link
      }
      case 'event': {
        const start = new Date(now + random.int(1, 40) * 24 * HOUR).setHours(random.int(9, 18), 0, 0, 0)
        const subject = random.pick(EVENTS)
        const event = {
          eventId: `e${random.int(1000, 9999)}`,
          groupId,
          organizer,
          startEvent: localTime(start),
          endEvent: localTime(start + random.int(1, 3) * HOUR),
          location: random.pick(['Sky Lounge, floor 12', 'Garden Room', 'Auditorium']),
          cover: media(`posts/${fresh(suited)}.webp`),
        }
        return (lang) => [
          {
            type: 'Event',
            event: {
              ...event,
              language: lang === 'id' ? 'indo' : lang,
              subject: subject[lang],
              label: LABEL[lang],
              bodyPreview: ABOUT[lang],
            },
          },
        ]
      }
      default:
        return () => []
    }
  }
}

export const EVENT_TEXTS = [...EVENTS, ABOUT, LABEL]
