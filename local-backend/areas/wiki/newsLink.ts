import type { Lang } from '../../seed/languages'
import { texts } from '../../seed/languages'
import type { Post } from '../feed/seed/social'
import { documentAddress } from './pageHtml'

const LINE = texts(
  'All about your days off, on one page:|Mọi điều về ngày phép, gói trong một trang:|关于休假的一切，都在这一页：|ทุกเรื่องวันลาในหน้าเดียว:|關於休假的一切，都在這一頁：|Semua tentang cuti di satu halaman:',
)
/** Index of a post without pictures, among the first ones in every feed. */
const PLACE = 9

/** Adds a link to a wiki page to one of the company's news. */
export function linkFromNews(posts: Post[]) {
  // At the start of the text, because long posts are truncated.
  for (const [lang, block] of Object.entries(posts[PLACE]?.multiLanguageData ?? {}))
    block.message = `${LINE[lang as Lang]} ${documentAddress('annual-leave')}\n${block.message}`
}
