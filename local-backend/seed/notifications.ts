import type { ServerPerson } from './people'
import type { Random } from './random'
import type { Post } from './social'

export interface ServerNotification {
  notificationId: string
  templateId: string
  fromUserId: string
  toUserId: string
  ownerId: string
  userName: string
  objectId: string | null
  fromGroupId: string | null
  groupName: string | null
  customData: Record<string, string> | null
  createdTime: number
  totalLike: number
  totalComment: number
  multiLanguageData?: Record<string, { message: string }>
}

export interface Inbox {
  notifications: ServerNotification[]
  viewed: Set<string>
  totalUnseen: number
}

const birthday = (name: string) => ({
  en: { message: `Today is <b>${name}</b>'s birthday. Send your wishes!` },
  vi: { message: `Hôm nay là sinh nhật <b>${name}</b>. Gửi lời chúc nhé!` },
  zhCn: { message: `今天是 <b>${name}</b> 的生日，送上祝福吧！` },
  th: { message: `วันนี้เป็นวันเกิดของ <b>${name}</b> ส่งคำอวยพรกันเถอะ!` },
  zhTw: { message: `今天是 <b>${name}</b> 的生日，送上祝福吧！` },
  id: { message: `Hari ini ulang tahun <b>${name}</b>. Kirim ucapanmu!` },
})

const excerpt = (post: Post) => {
  const suffixes = { en: 'En', vi: '', zhCn: 'ZhCn', th: 'Th', zhTw: 'ZhTw', id: 'Id' }
  return Object.fromEntries(
    Object.entries(post.multiLanguageData).map(([lang, block]) => [
      `description${suffixes[lang as keyof typeof suffixes]}`,
      block.message.replace(/\{\{.*?\}\}/g, '…').slice(0, 90),
    ]),
  )
}

/** What waits for one person: news of posts, comments, reactions, mentions, connections and birthdays. */
export function seedInbox(
  person: ServerPerson,
  count: number,
  {
    people,
    posts,
    groupName,
    random,
    now,
  }: {
    people: ServerPerson[]
    posts: Post[]
    groupName: (id: string) => string
    random: Random
    now: number
  },
): Inbox {
  const others = people.filter((other) => other !== person)
  const mine = posts.filter((post) => post.fromUserId === person.userId)
  let time = now
  const notifications = Array.from({ length: posts.length ? count : 0 }, (_, i): ServerNotification => {
    const from = random.pick(others)
    const kind = random.pick([
      'FEEDPOST',
      'COMMENT',
      'LIKE',
      'LIKE',
      'MENTION',
      'CONNECTION',
      'ANNIVERSARY',
      'PINHOTNEWS',
    ])
    const isAboutMine = mine.length > 0 && (kind === 'LIKE' || kind === 'COMMENT')
    const post = isAboutMine ? random.pick(mine) : random.pick(posts.slice(0, 80))
    time -= random.int(4, 260) * 60_000
    const custom: Record<string, Record<string, string>> = {
      FEEDPOST: excerpt(post),
      LIKE: { ...excerpt(post), reactIcon: random.pick(['like', 'love', 'celebrate', 'wow']) },
      CONNECTION: { domainFromUser: from.domain, isConnectTogether: String(random.chance(0.5)) },
      ANNIVERSARY: { anniversary: 'birthday' },
    }
    return {
      notificationId: `n-${person.userId}-${count - i}`,
      templateId: kind,
      fromUserId: from.userId,
      toUserId: person.userId,
      ownerId: kind === 'CONNECTION' ? from.userId : post.fromUserId,
      userName: from.displayName,
      objectId: kind === 'CONNECTION' ? null : post.feedId,
      fromGroupId: post.privacyGroupId,
      groupName: kind === 'ANNIVERSARY' ? from.displayName : groupName(post.privacyGroupId),
      customData: custom[kind] ?? {},
      createdTime: time,
      totalLike: random.int(1, 9),
      totalComment: random.int(1, 2),
      ...(kind === 'ANNIVERSARY' ? { multiLanguageData: birthday(from.displayName) } : {}),
    }
  })
  const unseen = Math.min(notifications.length, random.int(2, 9) + (count > 60 ? 100 : 0))
  return {
    notifications,
    viewed: new Set(notifications.slice(unseen).map((each) => each.notificationId)),
    totalUnseen: unseen,
  }
}
