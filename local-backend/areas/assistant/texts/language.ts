import type { Lang } from '../../../seed/languages'

/** Characters that occur only in simplified or only in traditional Chinese. */
const SIMPLIFIED =
  /[们这么时办请问关发现对来会员报销设备还旧笔记电脑车场写总结帮现图画题样让从网页书吗补贴递规划间周询组织应该检权传]/
const TRADITIONAL =
  /[們這麼時辦請問關發現對來會員報銷設備還舊筆記電腦車場寫總結幫圖畫題樣讓從網頁書嗎補貼遞規劃間週詢組織應該檢權傳]/
const INDONESIAN =
  /\b(apa|apakah|bagaimana|berapa|saya|anda|kita|kantor|cuti|siapa|tolong|di mana|yang|untuk|dengan|buat|buatkan|rapat|biaya|kapan|bantu|mau|bisa|parkir|gambarkan|tampilkan|tulis|lalu|desainkan|rencanakan|undang|mulai|tinjau|gambar|grafik|survei|faks)\b/i
const VIETNAMESE = /[ăâđêôơưàáảãạằắẳẵặầấẩẫậèéẻẽẹềếểễệìíỉĩịòóỏõọồốổỗộờớởỡợùúủũụừứửữựỳýỷỹỵ]/i

/** Detects the language of a question. */
export function languageOf(question: string): Lang {
  if (/[\u0e00-\u0e7f]/.test(question)) return 'th'
  if (/\p{Script=Han}/u.test(question)) {
    const count = (letters: RegExp) => question.split('').filter((char) => letters.test(char)).length
    return count(TRADITIONAL) > count(SIMPLIFIED) ? 'zhTw' : 'zhCn'
  }
  if (VIETNAMESE.test(question)) return 'vi'
  return INDONESIAN.test(question) ? 'id' : 'en'
}
