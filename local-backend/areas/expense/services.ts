import { mapTexts, texts } from '../../seed/languages'

const named = (row: string) => ({ multiLang: mapTexts(texts(row), (name) => ({ name })) })

/** Group: id and name. */
const GROUPS = {
  travel: [1, 'Travel|Di chuyển|出行|การเดินทาง|交通|Perjalanan'],
  meals: [2, 'Meals|Ăn uống|餐饮|อาหาร|餐飲|Makan'],
  office: [3, 'Office|Văn phòng|办公|สำนักงาน|辦公|Kantor'],
  growth: [4, 'Learning|Học tập|学习|การเรียนรู้|學習|Belajar'],
} as const

/** Group, name and picture. Some names exist in one language only, and some services have no picture. */
const ROWS: [group: keyof typeof GROUPS, name: string, picture?: string][] = [
  ['travel', 'Taxi|Taxi|出租车|แท็กซี่|計程車|Taksi', 'taxi'],
  ['travel', 'Bus|Xe buýt|公交|รถบัส|公車|Bus', 'bus'],
  ['travel', 'Train|Tàu hỏa|火车|รถไฟ|火車|Kereta', 'train'],
  ['travel', 'Parking|Gửi xe|停车|ที่จอดรถ|停車|Parkir', 'car-profile'],
  ['meals', 'Lunch|Ăn trưa|午餐|อาหารกลางวัน|午餐|Makan siang'],
  ['meals', '|Tiếp khách'],
  ['office', 'Post office', 'package'],
  ['office', 'Stationery|Văn phòng phẩm|文具|เครื่องเขียน|文具|Alat tulis', 'pencil-ruler'],
  ['office', 'Mobile phone|Điện thoại di động|手机|โทรศัพท์มือถือ|手機|Telepon seluler', 'device-mobile'],
  [
    'growth',
    'Courses and books|Khóa học và sách|课程与书籍|คอร์สและหนังสือ|課程與書籍|Kursus dan buku',
    'graduation-cap',
  ],
]

/** The services for which people can claim expenses. */
export const SERVICES = ROWS.map(([group, name, picture], i) => {
  const [id, groupName] = GROUPS[group]
  return { id: 11 + i, ...named(name), picture, parent: { id, ...named(groupName), picture: undefined } }
})
export type Service = (typeof SERVICES)[number]

export const serviceNamed = (name: unknown) =>
  SERVICES.find(({ multiLang }) => multiLang.en?.name === name) ?? SERVICES[0]

type Media = (path: string) => string

export const serviceJson = (
  { id, multiLang, picture }: Pick<Service, 'id' | 'multiLang' | 'picture'>,
  media: Media,
) => ({
  id,
  thumbnail: picture ? media(`expenses/${picture}.svg`) : null,
  multiLang,
})
