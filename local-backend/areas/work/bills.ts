import { mapTexts, texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import { createRandom } from '../../seed/random'
import { isOpen, type Task } from './tasks'

const named = (row: string) => ({ multiLang: mapTexts(texts(row), (name) => ({ name })) })

const SERVICES = ['Taxi|Taxi|出租车|แท็กซี่|計程車|Taksi', 'Bus|Xe buýt|公交|รถบัส|公車|Bus'].map(named)
const TRAVEL = named('Travel|Di chuyển|出行|การเดินทาง|交通|Perjalanan')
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

const person = ({ userId, domain, displayName, department, title, avatar }: ServerPerson) => ({
  userId,
  domain,
  displayName,
  department,
  title,
  avatar,
})

/** The expense behind a task. */
export function transactionOf(task: Task) {
  const { creator, assignee = creator, metas = {} } = task
  return {
    id: Number(metas.RequestID),
    domain: creator.domain,
    status: isOpen(task) ? 'in_progress' : task.status === 'complete' ? 'completed' : 'cancel',
    assetType: { name: metas.AssetType },
    totalQuotaPackageAmout: Number(metas.TotalQuotaAmount),
    totalUseAmount: Number(metas.TotalUseAmount),
    userOwner: person(creator),
    pic: person(assignee),
    expenseCycle: metas.ExpenseCycle,
    serviceType: { id: 1, thumbnail: null, ...SERVICES[0], parent: { id: 9, thumbnail: null, ...TRAVEL } },
    expiredTime: metas.ExpiredTime,
    createdAt: new Date(task.time).toISOString(),
    flow_actions: { currentStepID: task.id, actions: isOpen(task) ? metas.FlowActions : [] },
  }
}
