import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Lang, Texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import type { Department } from '../../seed/people-table'
import type { Random } from '../../seed/random'
import * as say from './sentences'
import type { Service, Task } from './tasks'

/** What a request is written with. */
export type Pen = {
  random: Random
  lang: Lang
  media: (path: string) => string
  time: number
  now: number
  id: number
  creator: ServerPerson
  assignee?: ServerPerson
}
type Written = Pick<Task, 'type' | 'title' | 'description' | 'metas'>
export type Recipe = {
  service: Service
  /** The team that such requests go to. */
  team: Department
  /** Only these can be saved before they are filed. */
  hasDrafts?: boolean
  /** Nobody has to approve it. */
  isOrder?: true
  write: (pen: Pen) => Written
}

const DAY = 86_400_000
const capture = readFileSync(join(__dirname, 'form-capture.png')).toString('base64')

const pick = (pen: Pen, list: Texts[]) => {
  const words = pen.random.pick(list)
  return words[pen.lang] ?? words.en ?? ''
}
const day = (time: number) => new Date(time).toISOString().slice(0, 10)
const page = ({ id }: Pen, area: string) => `https://portal.zuridor.example/${area}/detail/${id}`
const amount = (pen: Pen, from: number, to: number) => pen.random.int(from, to) * 10_000
const grouped = (value: number) => value.toLocaleString('de-DE')

const FILES = ['travel-guide.pdf', 'team-day-plan.docx', 'quarter-numbers.xlsx', 'release-notes.txt']
const files = (pen: Pen, nameKey: 'name' | 'file_name' | 'fileName') =>
  pen.random
    .sample(FILES, pen.random.int(1, 3))
    .map((name) => ({ [nameKey]: name, url: pen.media(`documents/${name}`) }))

const leave = (type: [string, string], words: Texts[], code: string, hasDrafts = false): Recipe => ({
  service: 'HR',
  team: 'people',
  hasDrafts,
  write: (pen) => {
    const start = pen.time + pen.random.int(3, 40) * DAY
    const days = pen.random.int(1, 6)
    return {
      type,
      title: type[1],
      description: '',
      metas: {
        RequestID: String(pen.id),
        Note: `<p>${pick(pen, words)}</p>`,
        StartDate: day(start),
        EndDate: day(start + (days - 1) * DAY),
        Summary: days === 1 ? '1 day' : `${days} days`,
        leaveTypeCode: code,
        SeeDetail: page(pen, 'hr'),
      },
    }
  },
})

/** The fields of an item are named by the workflow that it belongs to. */
const ASSETS = {
  88: {
    type: ['it_cap', 'Provide equipment'],
    item: (pen: Pen, kind: string, name: string) => ({
      loai_san_pham: kind,
      ten_san_pham: name,
      ma_san_pham: String(pen.random.int(1, 4)),
      so_luong: grouped(amount(pen, 90, 3200)),
      ghi_chu1: 'https://store.zuridor.example/devices',
      ghi_chu2: pen.random.chance(0.5) ? 'Silver, if there is one' : '',
    }),
  },
  107: {
    type: ['it_sua_ch', 'Repair equipment'],
    item: (pen: Pen, kind: string, name: string) => ({
      loai_san_pham: kind,
      ten_san_pham: name,
      ma_san_pham: `ZR-${pen.random.int(10_000, 99_999)}`,
      tinh_trang_hu_hong: 'Shuts down under load',
      nguyen_nhan_hu_hong: 'Fan',
      ghi_chu_khac: '',
    }),
  },
  84: {
    type: ['it_mua_tai_san', 'Return equipment'],
    item: (pen: Pen, kind: string, name: string) => ({
      loai_san_pham: name,
      ten_san_pham: `ZR-${pen.random.int(10_000, 99_999)}`,
      ma_san_pham: kind,
      tinh_trang_hu_hong: 'As good as new',
      vi_tri: 'Shelf 4',
    }),
  },
} satisfies Record<
  number,
  { type: [string, string]; item: (pen: Pen, kind: string, name: string) => Record<string, string> }
>
const DEVICES = [
  ['Laptop', 'Aster 14, 32 GB'],
  ['Monitor', 'Panorama 27'],
  ['Headset', 'Quiet One'],
  ['Docking station', 'Harbour D2'],
  ['Phone', 'Pebble 6'],
  ['Keyboard', 'Lowline'],
]

const equipment = (workflow: keyof typeof ASSETS, count: number): Recipe => ({
  service: 'IT',
  team: 'it',
  write: (pen) => {
    const { type, item } = ASSETS[workflow]
    return {
      type: type as [string, string],
      title: type[1],
      description: pick(pen, say.EQUIPMENT),
      metas: {
        RequestID: `IT-${pen.id}`,
        WorkflowID: String(workflow),
        Note: `${pick(pen, say.COMMENTS)}\n`,
        ListAsset: pen.random.sample(DEVICES, count).map(([kind, name]) =>
          Object.entries(item(pen, kind, name)).map(([Key, Value]) => ({
            Key,
            Value,
            DisplayName: Key === 'vi_tri' ? 'Where it is' : Key,
          })),
        ),
      },
    }
  },
})

const support =
  (service: 'ESP' | 'SR', type: [string, string]): Recipe['write'] =>
  (pen) => {
    const isSolved = pen.random.chance(0.5)
    const solution = {
      content: `<p>${pick(pen, say.SOLVED)}</p>`,
      submitted_by: { name: pen.assignee?.displayName ?? 'Service desk' },
    }
    return {
      type,
      title: pick(pen, say.TROUBLE),
      description: `<p>${pick(pen, say.DETAILS)}</p><p><img alt="" src="/media/posts/desk-morning-small.webp"></p>`,
      metas: {
        RequestID: `${service}-${pen.id}`,
        Group: pen.random.pick(['Workplace', 'Collaboration', 'Devices']),
        Category: 'Meeting rooms',
        Subcategory: 'Equipment',
        RootDomain: pen.media('').replace(/\/media\/$/, ''),
        SeeDetail: page(pen, 'support'),
        ...(isSolved && { Resolution: solution }),
        ...(pen.random.chance(0.6) && { Attachments: files(pen, 'file_name') }),
      },
    }
  }

const signing = (role: string | undefined): Recipe => ({
  service: 'ESign',
  team: 'finance',
  write: (pen) => ({
    type: ['esign_contract', 'Task'],
    title: 'Contract',
    description: pick(pen, say.PLEASE_SIGN),
    metas: {
      headerFields: [
        { id: 'envName', value: pick(pen, say.CONTRACT) },
        { id: 'envNo', value: `CT-${pen.id}` },
        { id: 'pages', value: '12' },
      ],
      ...(role && { recipientContactInfo: { role } }),
      SeeDetail: page(pen, 'esign'),
    },
  }),
})

const PARCEL_STATES = ['Awaiting Pickup', 'Picked up', 'Open', 'Cancelled', 'In Progress', 'Returned']

/** Every kind of request, each with what the app knows to show of it and at times without it. */
export const RECIPES: Recipe[] = [
  leave(['hr_leave_request', 'Leave request'], say.LEAVE, 'P', true),
  {
    service: 'EForm',
    team: 'finance',
    write: (pen) => ({
      type: ['eform_payment_request', 'Payment request'],
      title: 'Payment request',
      description: JSON.stringify({
        'Total amount': amount(pen, 20, 9000),
        'Currency unit': 'VND',
        Reason: pick(pen, say.REASONS),
        Department: pen.creator.department,
        'Cost centre': `${pen.creator.departmentCode}-${pen.random.int(100, 999)}`,
        Date: day(pen.time + 9 * DAY),
        Remarks: '',
      }),
      metas: {
        Version: '2',
        RequestID: String(pen.id),
        Capture: capture,
        Attachments: JSON.stringify(JSON.stringify(files(pen, 'name'))),
        SeeDetail: page(pen, 'eform'),
      },
    }),
  },
  equipment(88, 2),
  {
    service: 'ERP',
    team: 'finance',
    write: (pen) => {
      const lines = pen.random.int(1, 4)
      const distribution = pen.random
        .sample(
          [
            ['Furniture', 'Oak table, 240 × 100', 'piece'],
            ['Furniture', 'Stacking chair, grey', 'piece'],
            ['Lighting', 'Pendant lamp, warm white', 'piece'],
            ['Vehicles', 'Brake pads, front axle', 'set'],
            ['Services', 'Delivery and assembly', ''],
          ],
          lines,
        )
        .map(([category, lineDescription, uom]) => {
          const quantity = pen.random.int(1, 12)
          const price = pen.random.int(12, 1900) * 1000
          return { category, lineDescription, quantity, uom, price, amount: price * quantity }
        })
      return {
        type: ['erp_purchase', 'Task'],
        title: 'Purchase requisition',
        description: pick(pen, say.PURCHASE),
        metas: {
          RequestID: `PR-${pen.id}`,
          AmountText: String(distribution.reduce((sum, line) => sum + line.amount, 0)),
          CurrencyCode: 'VND',
          Details: { distribution, fileList: files(pen, 'fileName') },
          SeeDetail: page(pen, 'erp'),
        },
      }
    },
  },
  {
    service: 'EXPENSE',
    team: 'finance',
    write: (pen) => ({
      type: ['expense_transaction', 'Expense'],
      title: 'Expense',
      description: pick(pen, say.TRIP),
      metas: {
        RequestID: String(7000 + (pen.id % 900)),
        ExpenseCycle: {
          id: 6,
          name: new Date(pen.time).toLocaleDateString('en', { month: 'long', year: 'numeric' }),
        },
        ExpiredTime: new Date(pen.time + pen.random.int(1, 9) * DAY)
          .toISOString()
          .slice(0, 16)
          .replace('T', ' '),
        ServiceTypeName: pen.random.pick(['Taxi', 'Bus', 'Post office']),
        AssetType: 'Company card',
        TotalQuotaAmount: String(amount(pen, 200, 900)),
        TotalUseAmount: String(pen.random.chance(0.1) ? 0 : amount(pen, 20, 1000)),
        FlowActions: ['approve', 'reject', 'delegate'],
      },
    }),
  },
  signing('signer'),
  { service: 'ESP', team: 'workplace', write: support('ESP', ['esp_report_an_issue', 'Report an issue']) },
  {
    service: 'FaceID',
    team: 'people',
    write: (pen) => ({
      type: ['it_enroll_quibo_face_id', 'Face ID enrollment'],
      title: 'Face ID enrollment',
      description: pick(pen, say.FACE),
      metas: {
        RequestID: `FACE-${pen.id}`,
        Attachments: [pen.creator.avatar, 'null', pen.media('posts/team-faces-small.webp')],
      },
    }),
  },
  {
    service: 'AF',
    team: 'workplace',
    write: (pen) => ({
      type: ['af_parcel_request', 'Parcel Service'],
      title: 'Parcel',
      description: '',
      metas: {
        RequestID: String(pen.id),
        Category: 'Parcel',
        Subcategory: pen.random.pick(['Box', 'Letter', 'Flowers']),
        Sender: pen.random.pick(['Paper & Pine', 'Aster Devices', 'Grandmother']),
        SenderInfo: 'Front desk, shelf B',
        IsActionReceive: '1',
        IsActionDelegate: '0',
      },
    }),
  },
  {
    service: 'DIdiz',
    team: 'finance',
    write: (pen) => ({
      type: ['didiz_sign', 'Task'],
      title: 'Document',
      description: '',
      metas: {
        RequestID: String(pen.id),
        EnvTypeName: 'Agreement',
        EnvCategoryName: 'Legal',
        Title: pick(pen, say.CONTRACT),
        EmailMessage: pick(pen, say.PLEASE_SIGN),
        PrivateMessage: pen.random.chance(0.5) ? pick(pen, say.COMMENTS) : '',
        SeeDetail: page(pen, 'didiz'),
      },
    }),
  },
  leave(['hr_wfh', 'Work from home'], say.HOME_OFFICE, 'WH', true),
  {
    service: 'EForm',
    team: 'workplace',
    write: (pen) => ({
      type: ['eform_stationery_request', 'Stationery request'],
      title: 'Stationery request',
      description: pick(pen, say.PAYMENT),
      metas: {
        RequestID: String(pen.id),
        Amount: `${grouped(amount(pen, 5, 400))} VND`,
        SeeDetail: page(pen, 'eform'),
      },
    }),
  },
  {
    service: 'ESP_Arppoval',
    team: 'it',
    write: (pen) => ({
      type: ['esp_need_a_service_fulfillment', 'Need a service fulfillment'],
      title: 'Approval',
      description: pick(pen, say.TROUBLE),
      metas: { RequestID: `APR-${pen.id}`, Group: 'Access rights', SeeDetail: page(pen, 'support') },
    }),
  },
  equipment(107, 1),
  signing('Stamper'),
  leave(['hr_overtime', 'Overtime'], say.OVERTIME, 'OT'),
  {
    service: 'AF',
    team: 'workplace',
    isOrder: true,
    write: (pen) => {
      const count = pen.random.pick([1, 3, 6])
      const recipients = Array.from({ length: count }, (_, i) => ({
        name: pen.random.pick([
          'Ngô Thị Minh Anh',
          'Peter Lindqvist',
          'Siti Nurhaliza Binti Ahmad',
          'Chen Wei',
        ]),
        tel: `09${pen.random.int(10_000_000, 99_999_999)}`,
        address: pen.random.pick([
          '18 Harbour Street, Da Nang',
          '5 Lotus Lane, Hanoi',
          '240 Market Road, Can Tho',
        ]),
        note: i % 3 ? '' : pick(pen, say.COMMENTS),
        parcelType: i % 2 ? 'goods' : 'document',
        codeBill: `PX${pen.id}${String(i).padStart(2, '0')}`,
        statusFromAF: PARCEL_STATES[(pen.id + i) % PARCEL_STATES.length],
        allowedCancel: true,
        allowedEdit: true,
      }))
      return {
        type: ['af_postal_request', 'Domestic shipping'],
        title: 'Domestic shipping',
        description: '',
        metas: {
          RequestID: String(pen.id),
          Category: 'Shipping',
          Subcategory: 'Domestic',
          SenderInfo: { name: pen.creator.displayName, tel: pen.creator.phone, address: pen.creator.office },
          PayerShipping: pen.random.pick(['sender', 'recipient']),
          Recipients: recipients,
          LinkOrderTracking: `https://courier.zuridor.example/track/${pen.id}`,
        },
      }
    },
  },
  { service: 'SR', team: 'it', write: support('SR', ['esp_it_need_a_service_fulfillment', 'Service']) },
  equipment(84, 5),
  // Sent without its recipient's role.
  signing(undefined),
  leave(['hr_termination', 'Termination'], say.FAREWELL, ''),
  // No layout of its own in the app, and the sending system forgot the details.
  {
    service: 'Care',
    team: 'people',
    write: (pen) => ({
      type: ['care_question', 'Question'],
      title: pick(pen, say.TROUBLE),
      description: pick(pen, say.DETAILS),
    }),
  },
]
