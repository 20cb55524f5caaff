import { amount, grouped, type Pen, pick, type Recipe } from '../pen'
import * as say from '../sentences'

/** The names of an item's fields depend on the workflow, whose id is the key. */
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

export const newEquipment = equipment(88, 2)

export const repair = equipment(107, 1)

export const returned = equipment(84, 5)
