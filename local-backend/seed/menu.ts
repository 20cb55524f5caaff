import { texts } from './languages'

const MENU = {
  home: 'Home|Trang chủ|首页|หน้าแรก|首頁|Beranda',
  communication: 'Community|Cộng đồng|社区|ชุมชน|社群|Komunitas',
  forms: 'Work|Công việc|工作|งาน|工作|Pekerjaan',
  documents: 'Documents|Tài liệu|文档|เอกสาร|文件|Dokumen',
  contacts: 'Contacts|Danh bạ|通讯录|รายชื่อ|通訊錄|Kontak',
  working_tools: 'Working tools|Công cụ làm việc|办公设备|อุปกรณ์ทำงาน|工作設備|Peralatan kerja',
  expenses: 'Expenses|Chi phí|费用|ค่าใช้จ่าย|費用|Pengeluaran',
  support_center: 'Support centre|Trung tâm hỗ trợ|支持中心|ศูนย์ช่วยเหลือ|支援中心|Pusat bantuan',
  agents: 'AI Agents|Trợ lý AI|AI 助手|ผู้ช่วย AI|AI 助理|Agen AI',
}

/** The menu uses the app's language codes, not those of the API. */
const APP_CODES = { en: 'en', vi: 'vi', zhCn: 'zh_cn', th: 'th', zhTw: 'zh_tw', id: 'id' }

export const seedMenu = (media: (path: string) => string) => ({
  logo: { id: 'logo-1', name: 'zuRidor', logoUrl: media('brand/logo.svg'), scope: 'COMPANY' },
  theme: {
    id: 'theme-1',
    name: 'Sunrise',
    colors: {
      '--ep-primary-1': '#FFF2E8',
      '--ep-primary-2': '#FFD8BF',
      '--ep-primary-3': '#FFBB96',
      '--ep-primary-4': '#FF9C6E',
      '--ep-primary-5': '#FF7A45',
      '--ep-primary-6': '#D4380D',
      '--ep-primary-color': '#FA541C',
    },
    scope: 'COMPANY',
  },
  menu: {
    id: 'menu-1',
    name: 'Everybody',
    scope: 'COMPANY',
    menuItems: Object.entries(MENU).map(([key, row], order) => {
      const names = texts(row)
      return {
        key,
        nameDefault: names.en ?? key,
        order,
        iconUrl: media(`menu/${key}.svg`),
        translations: Object.entries(names).map(([lang, name]) => ({
          language: APP_CODES[lang as keyof typeof APP_CODES],
          name,
        })),
      }
    }),
  },
})
