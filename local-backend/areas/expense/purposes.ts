import { mapTexts, texts } from '../../seed/languages'

/** The budgets that can pay for a bill. */
export const BUDGETS = [
  { id: 1, name: 'Allocated quota', typeCode: 'BC01' },
  { id: 2, name: 'Department budget', typeCode: 'BC02' },
  { id: 3, name: 'Salary deduction', typeCode: 'BC03' },
]
export type Budget = (typeof BUDGETS)[number]

/** The budgets for each purpose, the default first. The last purpose has a default outside its list. */
const ROWS: [name: string, budgets: number[], usual?: number][] = [
  ['Visit to a customer|Gặp khách hàng|拜访客户|พบลูกค้า|拜訪客戶|Kunjungan ke pelanggan', [1, 2, 3]],
  [
    'Way home after ten|Về nhà sau mười giờ tối|晚十点后回家|กลับบ้านหลังสี่ทุ่ม|晚上十點後回家|Pulang setelah pukul sepuluh',
    [2, 1],
  ],
  ['Private use|Việc riêng|私人用途|ใช้ส่วนตัว|私人用途|Keperluan pribadi', [3]],
  ['Training|Đào tạo|培训|การฝึกอบรม|教育訓練|Pelatihan', [2, 1]],
  ['Airport transfer|Đưa đón sân bay|机场接送|รับส่งสนามบิน|機場接送|Antar-jemput bandara', [1, 2]],
  ['Team event|Hoạt động nhóm|团队活动|กิจกรรมทีม|團隊活動|Acara tim', [2]],
  ['Between offices|Giữa các văn phòng|办公室之间|ระหว่างสำนักงาน|辦公室之間|Antarkantor', [1, 2]],
  ['Interview|Phỏng vấn|面试|สัมภาษณ์งาน|面試|Wawancara', [2, 3]],
  ['Trade fair|Hội chợ|展会|งานแสดงสินค้า|展覽|Pameran dagang', [1, 2]],
  ['Equipment|Thiết bị|设备|อุปกรณ์|設備|Peralatan', [1, 2]],
  ['Emergency|Trường hợp khẩn cấp|紧急情况|เหตุฉุกเฉิน|緊急情況|Keadaan darurat', [1, 3]],
  ['Other|Khác|其他|อื่น ๆ|其他|Lainnya', [1, 2], 3],
]

export const PURPOSES = ROWS.map(([name, budgets, usual = budgets[0]], i) => ({
  id: 1 + i,
  multiLang: mapTexts(texts(name), (text) => ({ name: text })),
  budgetTypeDefault: usual,
  budgetTypes: budgets.map((id) => BUDGETS[id - 1]),
}))
export type Purpose = (typeof PURPOSES)[number]

/** No longer offered, but older bills still have it. */
export const RETIRED_PURPOSE: Purpose = {
  ...PURPOSES[0],
  id: 90,
  multiLang: mapTexts(texts('Errand|Việc vặt|跑腿|ทำธุระ|跑腿|Urusan kecil'), (name) => ({ name })),
}
