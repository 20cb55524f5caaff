import type { Lang, Texts } from './languages'

/** Several ways to introduce oneself in each language; `{title}` and `{office}` are filled in. */
export const INTRODUCTIONS: Record<Lang, string[]> = {
  en: [
    'Hi! I work as {title} at {office}. I like clear questions, short meetings and long walks. Ask me about sourdough.',
    'I joined for the people and stayed for the problems. My door is open, and there is usually good coffee behind it.',
    'Most of my week goes into making hard things look easy. Weekends belong to my bicycle and two very loud kids.',
  ],
  vi: [
    'Chào cả nhà! Mình là {title} tại {office}. Mình thích những câu hỏi thẳng thắn, cà phê sữa đá và chạy bộ buổi sáng.',
    'Mình tin rằng việc khó sẽ nhẹ hơn khi có đồng đội vui tính. Cuối tuần thường thấy mình ở chợ hoa hoặc sân cầu lông.',
    'Bảy năm với nghề, mỗi ngày vẫn học được một điều mới. Cứ nhắn mình khi bạn cần một góc nhìn khác nhé!',
  ],
  zhCn: [
    '大家好,我在{office}工作。喜欢把复杂的事情讲清楚,也喜欢爬山和煮面。欢迎随时来找我聊天。',
    '相信好的协作从一句真诚的"需要帮忙吗"开始。周末多半在球场或者厨房。',
  ],
  th: [
    'สวัสดีค่ะทุกคน ยินดีที่ได้ร่วมงานกันที่ {office} ชอบแก้ปัญหายาก ๆ กับทีมที่หัวเราะง่าย ๆ',
    'เชื่อว่างานที่ดีเริ่มจากการฟังกันให้มากขึ้น วันหยุดมักไปวิ่งที่สวนหรือหาร้านก๋วยเตี๋ยวใหม่ ๆ',
  ],
  zhTw: [
    '嗨,我在{office}。喜歡把事情一次做好,也喜歡山、底片相機和手沖咖啡。有問題直接敲我就好!',
    '工作之餘在學陶藝,成品歪歪的但很耐用。期待和更多同事合作。',
  ],
  id: [
    'Halo semua! Saya {title} di {office}. Senang belajar dari siapa saja, apalagi sambil ngopi sore.',
    'Buat saya kerja tim itu seperti main angklung: satu nada saja tidak cukup. Akhir pekan biasanya di pantai.',
  ],
}

export const introduce = (lang: Lang, index: number, title: string, office: string) => {
  const list = INTRODUCTIONS[lang]
  return (list[index % list.length] as string).replace('{title}', title).replace('{office}', office)
}

export const introductionOf = (mother: Lang, index: number, title: string, office: string): Texts => ({
  [mother]: introduce(mother, index, title, office),
  // Some also wrote one in English for colleagues abroad.
  ...(index % 3 === 0 ? { en: introduce('en', index, title, office) } : {}),
})
