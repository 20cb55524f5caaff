import { files, type LocalFile } from '@/platform/files'

export type FormPart = LocalFile | Blob | string | number | boolean

const isLocalFile = (value: FormPart): value is LocalFile => typeof value === 'object' && 'uri' in value

/** Builds a multipart body. Converts local files for the platform's `FormData` and omits missing values. */
export async function createForm(
  parts: [name: string, value: FormPart | FormPart[] | null | undefined][],
): Promise<FormData> {
  const entries = parts.flatMap(([name, value]) =>
    (Array.isArray(value) ? value : [value]).map((single) => [name, single] as const),
  )
  const values = await Promise.all(
    entries.map(([, value]) => (value != null && isLocalFile(value) ? files.toFormFile(value) : value)),
  )
  const form = new FormData()
  entries.forEach(([name], index) => {
    const value = values[index]
    if (value == null) return
    form.append(name, typeof value === 'object' ? (value as Blob) : String(value))
  })
  return form
}
