import { mapTexts, texts } from '../../seed/languages'

/** Category | icon | path | names in six languages. Paths with "forms/" open the web portal, not the app. */
const GROUPS: [names: string, forms: string][] = [
  [
    'People & working time|Nhân sự & thời gian làm việc|人事与工时|บุคคลและเวลาทำงาน|人事與工時|SDM & waktu kerja',
    `
1|leave|form_portal/detail?request=leave|Leave request|Đơn xin nghỉ phép|请假申请|คำขอลา|請假申請|Pengajuan cuti
1|wfh|form_portal/detail?request=wfh|Work from home|Làm việc tại nhà|居家办公|ทำงานจากที่บ้าน|居家上班|Kerja dari rumah
1|overtime|forms/overtime|Overtime|Làm thêm giờ|加班|ทำงานล่วงเวลา|加班|Lembur
1|advance|forms/advance|Salary advance|Tạm ứng lương|预支工资|เบิกเงินเดือนล่วงหน้า|預支薪資|Kasbon
1|certificate|forms/certificate|Certificate of employment|Giấy xác nhận công tác|在职证明|หนังสือรับรองการทำงาน|在職證明|Surat keterangan kerja
1|training|forms/training|Training|Đào tạo|培训|อบรม|教育訓練|Pelatihan
1|termination|forms/termination|Leaving the company|Nghỉ việc|离职|ลาออก|離職|Pengunduran diri
`,
  ],
  [
    'IT & devices|IT & thiết bị|IT 与设备|ไอทีและอุปกรณ์|IT 與設備|IT & perangkat',
    `
2|equipment|forms/equipment|New equipment|Cấp thiết bị|申请设备|ขออุปกรณ์ใหม่|申請設備|Perangkat baru
2|repair|forms/repair|Repair|Sửa chữa|维修|ซ่อมอุปกรณ์|維修|Perbaikan
2|loss|working-tools/my-asset|Lost device|Mất thiết bị|设备报失|อุปกรณ์สูญหาย|設備遺失|Perangkat hilang
2|transfer|working-tools/my-asset|Hand over a device|Chuyển giao thiết bị|设备转交|โอนอุปกรณ์|設備轉交|Serah terima perangkat
2|take-home|forms/take-home|Take a device home|Mang thiết bị về nhà|设备带回家|นำอุปกรณ์กลับบ้าน|設備帶回家|Bawa perangkat pulang
2|software|forms/software|Software|Phần mềm|软件|ซอฟต์แวร์|軟體|Perangkat lunak
2|vpn|forms/vpn|Remote access|Truy cập từ xa|远程访问|เข้าถึงระยะไกล|遠端存取|Akses jarak jauh
2|account|forms/account|New account|Tài khoản mới|新账号|บัญชีใหม่|新帳號|Akun baru
`,
  ],
  [
    'Finance & purchasing|Tài chính & mua sắm|财务与采购|การเงินและจัดซื้อ|財務與採購|Keuangan & pembelian',
    `
3|payment|forms/payment|Payment request|Đề nghị thanh toán|付款申请|ขอเบิกจ่าย|付款申請|Permintaan pembayaran
3|purchase|forms/purchase|Purchase|Mua sắm|采购|จัดซื้อ|採購|Pembelian
3|travel|forms/travel|Business trip|Công tác|出差|เดินทางไปทำงาน|出差|Perjalanan dinas
3|expense|forms/expense|Expense report|Báo cáo chi phí|费用报销|รายงานค่าใช้จ่าย|費用報支|Laporan pengeluaran
3|budget|forms/budget|Change of budget|Điều chỉnh ngân sách|预算调整|ปรับงบประมาณ|預算調整|Perubahan anggaran
3|taxi|forms/taxi|Taxi card|Thẻ taxi|出租车卡|บัตรแท็กซี่|計程車卡|Kartu taksi
`,
  ],
  [
    'Documents|Tài liệu|文件|เอกสาร|文件|Dokumen',
    `
3|contract|forms/contract|Contract review|Rà soát hợp đồng|合同审核|ตรวจสัญญา|合約審閱|Tinjauan kontrak
3|sign|forms/sign|Signature|Chữ ký|签字|ลายเซ็น|簽名|Tanda tangan
3|stamp|forms/stamp|Company stamp|Đóng dấu|盖章|ตราประทับบริษัท|用印|Stempel perusahaan
`,
  ],
  [
    'Workplace|Văn phòng|办公室|สำนักงาน|辦公室|Kantor',
    `
4|parcel|form_portal/send-parcel-form|Send a parcel|Gửi bưu phẩm|寄包裹|ส่งพัสดุ|寄包裹|Kirim paket
4|parking|form_portal/parking-face-access|Parking Gate Face Access|Qua cổng bãi xe bằng khuôn mặt|停车场刷脸通行|เข้าลานจอดรถด้วยใบหน้า|停車場刷臉通行|Akses parkir dengan wajah
4|stationery|forms/stationery|Stationery|Văn phòng phẩm|办公用品|เครื่องเขียน|文具|Alat tulis
4|room|forms/room|Meeting room set-up|Chuẩn bị phòng họp|会议室布置|จัดห้องประชุม|會議室佈置|Penataan ruang rapat
4|visitor|forms/visitor|Visitor badge|Thẻ khách|访客卡|บัตรผู้มาติดต่อ|訪客證|Kartu tamu
4|cards|forms/cards|Business cards|Danh thiếp|名片|นามบัตร|名片|Kartu nama
4|support|support-center/support|Ask for help|Yêu cầu hỗ trợ|请求支持|ขอความช่วยเหลือ|尋求協助|Minta bantuan
4|feedback|support-center/feedback|Feedback|Góp ý|反馈|คำติชม|意見回饋|Masukan
`,
  ],
]

const SUFFIXES = { en: 'En', vi: '', zhCn: 'ZhCn', th: 'Th', zhTw: 'ZhTw', id: 'Id' }

const CATEGORIES = [
  'People|Nhân sự|人事|บุคคล|人事|SDM',
  'Devices|Thiết bị|设备|อุปกรณ์|設備|Perangkat',
  'Money and contracts|Tài chính và hợp đồng|财务与合同|การเงินและสัญญา|財務與合約|Keuangan dan kontrak',
  'Office|Văn phòng|办公室|สำนักงาน|辦公室|Kantor',
].map((row, i) => {
  const names = Object.entries(texts(row)).map(([lang, name]) => [
    `cateName${SUFFIXES[lang as keyof typeof SUFFIXES]}`,
    name,
  ])
  return { id: i + 1, ...(Object.fromEntries(names) as Record<string, string>) }
})

const named = (row: string) => ({
  priorityLanguage: 'en',
  multiLanguageData: mapTexts(texts(row), (displayName) => ({ displayName })),
})

/** The catalogue of forms, whole or of one category. */
export function portalJson(media: (path: string) => string, categoryId?: number) {
  let id = 0
  const groups = GROUPS.map(([names, forms], i) => ({
    requestGroupId: i + 1,
    ...named(names),
    children: forms
      .trim()
      .split('\n')
      .map((row) => {
        const [category, icon, address, ...translations] = row.split('|')
        return {
          requestPortalId: ++id,
          icon: media(`forms/${icon}.svg`),
          link: address.startsWith('forms/')
            ? media(`portal/${address}`)
            : `https://staff.zuridor.example/${address}`,
          ...named(translations.join('|')),
          categoriesEntities: CATEGORIES.filter((each) => each.id === Number(category)),
        }
      })
      .filter((form) => !categoryId || form.categoriesEntities[0].id === categoryId),
  }))
  return { data: groups.filter(({ children }) => children.length > 0), filter: CATEGORIES }
}
