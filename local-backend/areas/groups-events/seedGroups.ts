import { type Lang, mapTexts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import type { Random } from '../../seed/random'
import type { Theme } from '../feed/texts/themes'

export type Role = 'ADMIN' | 'EXPERT' | 'MEMBER'
export interface ServerGroup {
  groupId: string
  name: string
  /** 1 corporate, 2 support, 3 everything else, 4 a person's wall. */
  categoryId: number
  privacy: 'PUBLIC' | 'PRIVATE'
  createdUserId: string
  cover: string | null
  avatar: string | null
  /** The e-mail address of all members. */
  groupMail: string | null
  priorityLanguage: Lang
  multiLanguageData: Partial<Record<Lang, { about: string }>>
  members: Map<string, Role>
  themes: Theme[]
}

/** name | category | administrator | cover | description | themes */
const GROUPS = `
zuRidor News|1|han.luu|city-dusk|What everybody should know.|launch,celebration,workplace,welcome
Leadership Notes|1|mai.tran|skyline-wide|Short letters from the board.|launch,customers,celebration
People & Culture|1|thao.vu|team-faces|Everything about working here.|welcome,learning,health,celebration
Learning Lab|1|emily.carter|books|Courses, books and brave questions.|learning
Customer Stories|1|james.okoro|city-morning|The people we work for, in their words.|customers
Safety First|1|tung.cao|parcels|So that everybody gets home well.|security,workplace,health
IT Services|2|phuc.ly|servers|News and help for the tools we use.|security,launch
Workplace Services|2|trang.mai|plants|Rooms, keys, parcels and plants.|workplace,green
Finance Helpdesk|2|marcus.lee|chart-growth|Expenses without tears.|learning,workplace
Product Launches|3|khoa.le|rocket|What is new, and why.|launch
Engineering Guild|3|minh.vo|servers|For everybody who builds.|launch,learning,security
Design Corner|3|linh.nguyen|desk-morning|Sketches, type and friendly critique.|launch,learning,city
Lunch Club|3|grace.tan|noodles|Recipes, canteens and strong opinions.|food
Morning Runners|3|oliver.grant|mountain-lake|Slow is a speed too.|health
Green Week|3|dewi.lestari|forest|Small steps, many feet.|green
Photo Walks|3|yunhsuan.ho|city-night|Cameras optional, shoes required.|city,outing
Nhóm Sài Gòn|3|trang.mai|balloons|Chuyện nhà, chuyện văn phòng và chuyện ăn trưa.|food,outing,celebration,workplace
上海办公室|3|weijie.zhou|city-dusk|上海同事的小广场。|food,city,workplace
ชาวสุขุมวิท|3|siriporn.chai|lanterns|พื้นที่พูดคุยของออฟฟิศกรุงเทพฯ|food,health,celebration
台北辦公室|3|peiyu.huang|misty-hills|台北同事的客廳。|outing,food,city
Kantor Jakarta|3|dewi.lestari|island-morning|Ruang santai rekan-rekan Jakarta.|food,outing,health
`
const LANGUAGE_OF: Record<string, Lang> = {
  Nhóm: 'vi',
  上海办公室: 'zhCn',
  ชาวสุขุมวิท: 'th',
  台北辦公室: 'zhTw',
  Kantor: 'id',
}

export function seedGroups(people: ServerPerson[], random: Random, media: (path: string) => string) {
  const byDomain = new Map(people.map((person) => [person.domain, person]))
  const groups = GROUPS.trim()
    .split('\n')
    .map((row, i): ServerGroup => {
      const [name, category, owner, cover, about, themes] = row.split('|') as [
        string,
        string,
        string,
        string,
        string,
        string,
      ]
      const lang = LANGUAGE_OF[name.split(' ')[0] as string] ?? 'en'
      const owners = byDomain.get(owner) as ServerPerson
      // Everyone is in the corporate and support groups. Members of the others depend on language and chance.
      const members = people.filter((person) =>
        Number(category) < 3
          ? true
          : lang === 'en'
            ? random.chance(0.7)
            : person.motherTongue === lang || random.chance(0.15),
      )
      return {
        groupId: `g${201 + i}`,
        name,
        categoryId: Number(category),
        privacy: 'PUBLIC',
        createdUserId: owners.userId,
        cover: media(`posts/${cover}.webp`),
        avatar: media(`posts/${cover}-small.webp`),
        groupMail: null,
        priorityLanguage: lang,
        multiLanguageData: { [lang]: { about: `<p>${about}</p>` } },
        members: new Map([
          ...members.map((person): [string, Role] => [
            person.userId,
            random.chance(0.08) ? 'EXPERT' : 'MEMBER',
          ]),
          [owners.userId, 'ADMIN'],
        ]),
        themes: themes.split(',') as Theme[],
      }
    })
  const walls = people.map(
    (person): ServerGroup => ({
      groupId: person.userWallId,
      name: person.displayName,
      categoryId: 4,
      privacy: 'PUBLIC',
      createdUserId: person.userId,
      cover: person.coverPhoto,
      avatar: person.avatar,
      groupMail: null,
      priorityLanguage: person.motherTongue,
      multiLanguageData: mapTexts({}, (about) => ({ about })),
      members: new Map([[person.userId, 'ADMIN']]),
      themes: ['city', 'outing', 'food', 'health', 'celebration'],
    }),
  )
  return new Map([...groups, ...walls].map((group) => [group.groupId, group]))
}
