import type { createQueryKeys as Library } from '@lukemorales/query-key-factory'

type Definition =
  null | readonly unknown[] | { queryKey?: readonly unknown[] | null; contextQueries?: Schema }
type Schema = Record<string, Definition | ((...values: any[]) => Definition)>

function entryOf(definition: Definition, path: unknown[]) {
  if (definition === null) return { queryKey: path }
  if (Array.isArray(definition)) return { queryKey: [...path, ...definition] }
  const { queryKey: own, contextQueries = {} } = definition as Exclude<Definition, null | readonly unknown[]>
  const queryKey = [...path, ...(own ?? [])]
  return { queryKey, _ctx: entriesOf(contextQueries, queryKey) }
}

function entriesOf(schema: Schema, path: unknown[]): Record<string, unknown> {
  const entry = (name: string, definition: Schema[string]) => {
    const _def = [...path, name]
    if (typeof definition !== 'function') return { _def, ...entryOf(definition, _def) }
    return Object.assign((...values: unknown[]) => entryOf(definition(...values), _def), { _def })
  }
  return Object.fromEntries(
    Object.entries(schema).map(([name, definition]) => [name, entry(name, definition)]),
  )
}

/**
 * The library's factory without its sorting of the names. The first string comparison makes the browser load
 * its collation data, which delays the start of the app more than all factories together.
 */
export const createQueryKeys = ((domain: string, schema: Schema) => ({
  _def: [domain],
  ...entriesOf(schema, [domain]),
})) as unknown as typeof Library
