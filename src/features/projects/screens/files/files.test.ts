import type { ProjectDocument } from '@/features/assistant'
import { fileRows } from './fileRows'
import { canDelete } from './rights'

const document = (id: string, folderId?: string, uploadedBy?: string): ProjectDocument => ({
  id,
  name: `${id}.pdf`,
  size: 1,
  createdAt: '2026-01-01',
  folderId,
  uploadedBy,
})

const files: Parameters<typeof fileRows>[0] = {
  folders: [
    { id: 'plans', name: 'Plans', documentCount: 7 },
    { id: 'empty', name: 'Empty' },
  ],
  documents: [document('a', 'plans'), document('b'), document('c', 'plans')],
  uploads: [
    { localUri: 'x', fileName: 'x', sizeBytes: 1, mimeType: 'text/plain', failed: false, folderId: 'plans' },
  ],
  unfiledCount: 3,
  closed: new Set(),
}
const look = (change: Partial<typeof files> = {}) =>
  fileRows({ ...files, ...change }).map((row) => {
    const text = row.kind === 'section' ? `${row.section} ${row.count}` : row.kind
    return (row.kind === 'document' ? row.document.id : text) + (row.isLast ? '.' : '')
  })

test('lists the files by folder, with the file counts of the server', () => {
  expect(look()).toEqual(['plans 7', 'a', 'c', 'upload.', 'empty 0', 'empty.', 'unfiled 3', 'b.'])
  expect(look({ closed: new Set(['plans', 'unfiled']) })).toEqual([
    'plans 7.',
    'empty 0',
    'empty.',
    'unfiled 3.',
  ])
})

test('lists the files of an unknown folder as unfiled', () => {
  expect(look({ folders: [], uploads: [], unfiledCount: 0 })).toEqual(['unfiled 3', 'a', 'b', 'c.'])
})

test.each([
  ['OWNER', undefined, true],
  ['EDITOR', 'Linh.Nguyen', true],
  ['EDITOR', 'mai.tran', false],
  ['EDITOR', undefined, false],
  ['VIEWER', 'linh.nguyen', false],
  [undefined, 'linh.nguyen', false],
] as const)('%s may delete a file of %s: %s', (role, uploadedBy, expected) => {
  expect(canDelete(document('a', undefined, uploadedBy), role, 'linh.nguyen')).toBe(expected)
})
