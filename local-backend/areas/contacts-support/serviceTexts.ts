import { type Texts, texts } from '../../seed/languages'

/** Descriptions of the services, as rich text. */
export const ABOUT = [
  'Write to us or drop by: most questions are answered on the same day. If it is urgent, please call. A mail with a picture of what you see saves us both the first three questions.<br/><br/><b>Before you write</b><ul><li>Look whether a colleague beside you has the same trouble.</li><li>Note the time when it began.</li><li>Tell us until when you need it.</li></ul>We keep you posted, also when there is nothing new.|Hãy viết cho chúng tôi hoặc ghé qua: phần lớn câu hỏi được trả lời ngay trong ngày. Nếu gấp, xin gọi điện. Một tấm ảnh chụp những gì bạn thấy sẽ giúp cả hai bên đỡ mất ba câu hỏi đầu tiên.<br/><br/><b>Trước khi viết</b><ul><li>Xem đồng nghiệp bên cạnh có gặp cùng vấn đề không.</li><li>Ghi lại lúc sự việc bắt đầu.</li><li>Cho biết bạn cần trước khi nào.</li></ul>Chúng tôi sẽ luôn cập nhật, kể cả khi chưa có gì mới.|欢迎来信或直接过来：大多数问题当天就能得到答复。紧急情况请致电。附上一张你看到的画面，就不用我们再追问三个问题。<br/><br/><b>来信之前</b><ul><li>看看旁边的同事是否有同样的问题。</li><li>记下开始的时间。</li><li>告诉我们你最晚何时需要。</li></ul>||歡迎來信或直接過來：大多數問題當天就能得到答覆。緊急情況請致電。附上一張你看到的畫面，能省去我們最初的三個問題。<br/><br/><b>來信之前</b><ul><li>看看旁邊的同事是否有同樣的問題。</li><li>記下開始的時間。</li><li>告訴我們你最晚何時需要。</li></ul>|Tulis kepada kami atau mampir: sebagian besar pertanyaan dijawab di hari yang sama. Jika mendesak, silakan telepon.',
  'We are a small team in several cities, so your answer may come from another office.|Chúng tôi là một nhóm nhỏ ở nhiều thành phố, nên câu trả lời có thể đến từ văn phòng khác.|我们是分布在多个城市的小团队，回复你的可能是其他办公室的同事。|เราเป็นทีมเล็ก ๆ ในหลายเมือง คำตอบจึงอาจมาจากสำนักงานอื่น|我們是分布在多個城市的小團隊，回覆你的可能是其他辦公室的同事。|Kami tim kecil di beberapa kota, jadi jawabannya mungkin datang dari kantor lain.',
].map(texts)

const WEEKDAYS = texts(
  'Monday to Friday|Thứ Hai đến thứ Sáu|周一至周五|วันจันทร์ถึงวันศุกร์|週一至週五|Senin sampai Jumat',
)
const SATURDAY = texts('Saturday|Thứ Bảy|周六|วันเสาร์|週六|Sabtu')
const HOLIDAYS = texts(
  'Sundays and holidays|Chủ nhật và ngày lễ|周日和节假日|วันอาทิตย์และวันหยุด|週日與假日|Minggu dan hari libur',
)

type Time = [days: Texts, time: string, disable?: true]
/** Support hours. Some services are closed on listed days, and one of them on all of its days. */
export const TIMES: Time[][] = [
  [
    [WEEKDAYS, '08:00 – 17:30'],
    [SATURDAY, '09:00 – 12:00'],
    [HOLIDAYS, '10:00 – 12:00', true],
  ],
  [[WEEKDAYS, '09:00 – 18:00']],
  [],
  [
    [WEEKDAYS, '07:00 – 22:00'],
    [SATURDAY, '08:00 – 17:00', true],
  ],
  [[HOLIDAYS, '10:00 – 12:00', true]],
]
