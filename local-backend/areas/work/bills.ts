import { mapTexts, texts } from '../../seed/languages'
import { createRandom } from '../../seed/random'

const named = (row: string) => ({ multiLang: mapTexts(texts(row), (name) => ({ name })) })

const SERVICES = ['Taxi|Taxi|出租车|แท็กซี่|計程車|Taksi', 'Bus|Xe buýt|公交|รถบัส|公車|Bus'].map(named)
const PURPOSES = [
  'Visit to a customer|Gặp khách hàng|拜访客户|พบลูกค้า|拜訪客戶|Kunjungan ke pelanggan',
  'Way home after ten|Về nhà sau mười giờ tối|晚十点后回家|กลับบ้านหลังสี่ทุ่ม|晚上十點後回家|Pulang setelah pukul sepuluh',
].map(named)

/** The bills behind one expense: the same ones whenever they are asked for. */
export function billsOf(transactionId: number) {
  const random = createRandom(transactionId)
  return Array.from({ length: random.pick([3, 8, 25]) }, (_, i) => ({
    id: transactionId * 100 + i,
    billNumber: `B${transactionId}-${i + 1}`,
    service: random.pick(SERVICES),
    totalCost: random.int(30, 900) * 1000,
    currency: 'VND',
    billStatus: random.chance(0.8) ? 'correct' : 'incorrect',
    actualUsagePurpose: random.chance(0.8) ? random.pick(PURPOSES) : null,
    descr: random.chance(0.6) ? 'Riverside Tower to the harbour' : null,
  }))
}
