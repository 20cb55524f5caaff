import type { ProjectDocument, ProjectFolder, UploadingProjectDocument } from '@/features/assistant'

export const UNFILED = 'unfiled'

export type FileRow = { key: string; isLast: boolean } & (
  | { kind: 'section'; section: string; folder?: ProjectFolder; count: number; isOpen: boolean }
  | { kind: 'document'; document: ProjectDocument }
  | { kind: 'upload'; upload: UploadingProjectDocument }
  | { kind: 'empty' }
)

type Files = {
  folders: ProjectFolder[]
  documents: ProjectDocument[]
  uploads: UploadingProjectDocument[]
  unfiledCount: number
  /** The sections that the user has collapsed. */
  closed: ReadonlySet<string>
}

type Filed = { folderId?: string | null }

function groupBy<Item extends Filed>(items: Item[], sectionOf: (folderId: Filed['folderId']) => string) {
  const groups = new Map<string, Item[]>()
  for (const item of items) {
    const section = sectionOf(item.folderId)
    const group = groups.get(section)
    if (group) group.push(item)
    else groups.set(section, [item])
  }
  return groups
}

/** The rows of the list: each folder with its files, then the unfiled files. */
export function fileRows({ folders, documents, uploads, unfiledCount, closed }: Files): FileRow[] {
  const known = new Set(folders.map(({ id }) => id))
  // Lists a file as unfiled if its folder was deleted or has not loaded, so that the file stays visible.
  const sectionOf = (folderId?: string | null) => (folderId && known.has(folderId) ? folderId : UNFILED)
  const documentsOf = groupBy(documents, sectionOf)
  const uploadsOf = groupBy(uploads, sectionOf)
  const unfiled = documentsOf.get(UNFILED) ?? []
  const hasStrays = unfiled.some(({ folderId }) => folderId)

  const rowsOf = (section: string, count: number, folder?: ProjectFolder): FileRow[] => {
    const isOpen = !closed.has(section)
    const head = { key: section, kind: 'section', section, folder, count, isOpen, isLast: !isOpen } as const
    if (!isOpen) return [head]
    const files = [
      ...(documentsOf.get(section) ?? []).map(
        (document) => ({ key: document.id, kind: 'document', document }) as const,
      ),
      ...(uploadsOf.get(section) ?? []).map(
        (upload, place) =>
          ({ key: `${section} ${upload.localUri} ${place}`, kind: 'upload', upload }) as const,
      ),
    ]
    const rows = files.length ? files : [{ key: `${section} empty`, kind: 'empty' } as const]
    return [head, ...rows.map((row, place) => ({ ...row, isLast: place === rows.length - 1 }))]
  }
  return [
    ...folders.flatMap((folder) => rowsOf(folder.id, folder.documentCount ?? 0, folder)),
    ...rowsOf(UNFILED, hasStrays ? unfiled.length : unfiledCount),
  ]
}
