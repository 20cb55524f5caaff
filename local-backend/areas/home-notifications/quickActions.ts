import { mapTexts, texts } from '../../seed/languages'

/**
 * One shortcut per line: icon; path; names; descriptions. Names and descriptions are in up to six languages.
 * The paths lead to screens of the app.
 */
const ACTIONS = `
leave;form_portal/detail?request=leave;Leave|Nghỉ phép|请假|ลางาน|請假|Cuti;Time for you|Thời gian nghỉ|休息几天|เวลาพักผ่อน|休息幾天|Waktu rehat
wfh;form_portal/detail?request=wfh;Work from home|Làm việc tại nhà|居家办公|ทำงานจากที่บ้าน|居家上班|Kerja dari rumah;Any day|Ngày bất kỳ|任意一天|วันใดก็ได้|任何一天|Hari apa saja
parcel;form_portal/send-parcel-form;Send a parcel|Gửi bưu phẩm|寄包裹|ส่งพัสดุ|寄包裹|Kirim paket;In the country|Trong nước|寄往国内各地|ภายในประเทศ|寄往國內各地|Dalam negeri
support;support-center/support;Ask for help|Yêu cầu hỗ trợ|请求支持|ขอความช่วยเหลือ|尋求協助|Minta bantuan;Same-day reply|Trả lời trong ngày|当天回复|ตอบในวันเดียว|當天回覆|Dibalas cepat
equipment;working-tools/my-asset;My devices|Thiết bị của tôi|我的设备|อุปกรณ์ของฉัน|我的設備|Perangkat saya;Your tools|Công cụ của bạn|工作用的设备|เครื่องมือของคุณ|工作用的設備|Peralatan kerja
visitor;colleague;Find a colleague|Tìm đồng nghiệp|查找同事|ค้นหาเพื่อนร่วมงาน|尋找同事|Cari rekan kerja;In all offices|Mọi văn phòng|所有办公室|ทุกสำนักงาน|所有辦公室|Semua kantor
feedback;support-center/feedback;Feedback|Góp ý|反馈|คำติชม|意見回饋|Masukan;Tell us more|Chia sẻ ý kiến|说说你的想法|บอกให้เรารู้|說說你的想法|Beri tahu kami
`

type Media = (path: string) => string

const row = (media: Media, line: string, i: number) => {
  const [icon = '', address, names = '', descriptions = ''] = line.split(';')
  const described = texts(descriptions)
  return {
    quickActionId: `qa-${i + 1}`,
    icon: media(`forms/${icon}.svg`),
    link: `https://staff.zuridor.example/${address}`,
    mobile: true,
    multiLanguageData: Object.fromEntries(
      Object.entries(mapTexts(texts(names), (displayName) => ({ displayName }))).map(([lang, name]) => [
        lang,
        { ...name, description: described[lang as 'en'] },
      ]),
    ),
  }
}

/** The shortcuts of the home page. Phones must not show the last two. */
export const quickActionsJson = (media: Media) => [
  ...ACTIONS.trim()
    .split('\n')
    .map((line, i) => row(media, line, i)),
  { ...row(media, 'data;reports;Reports;For large screens', 20), mobile: false },
  { quickActionId: 'qa-unnamed', icon: null, link: null, mobile: true, multiLanguageData: null },
]
