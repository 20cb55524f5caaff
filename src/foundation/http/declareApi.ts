import type { AxiosResponse } from 'axios'
import { createForm, type FormPart } from './createForm'
import { inPath } from './inPath'
import { networkBuilder } from './networkBuilder'
import type { RequestOptions } from './requestOptions'

/*
 * Back-end calls as a table:
 *
 *   export const PersonApi = declareApi('/users/v1', {
 *     byId: get('profile/:id', path('id')).returns<Envelope<Person>>(),
 *     search: get('search', queryRecord(({ page, size }: Paging) => ({ offset: page * size, limit: size }))),
 *     setAvatar: post('avatar', part('images')).withQuery({ isMobile: 1 }),
 *   })
 *   const { data } = await PersonApi.byId('42')
 */

interface Request {
  path: string
  query: Record<string, unknown>
  body?: unknown
  parts: [name: string, value: FormPart | FormPart[] | null | undefined][]
}

/** Puts one positional argument of a call into the request. */
type Binding<T> = (request: Request, argument: T) => void

type Arguments<B> = B extends [Binding<infer First>, ...infer Rest]
  ? undefined extends First
    ? [First?, ...Arguments<Rest>]
    : [First, ...Arguments<Rest>]
  : []

interface Operation<B extends Binding<any>[], Answer> {
  method: 'GET' | 'POST'
  path: string
  bindings: B
  query: Record<string, unknown>
  options?: RequestOptions
  /** Sets the type of the response body. */
  returns<T>(): Operation<B, T>
  withQuery(query: Record<string, unknown>): Operation<B, Answer>
  withOptions(options: RequestOptions): Operation<B, Answer>
}

export const path =
  (name: string): Binding<string | number> =>
  (request, value) => {
    request.path = request.path
      .split('/')
      .map((segment) => (segment === `:${name}` ? inPath(value) : segment))
      .join('/')
  }

export const query =
  <T = string | undefined>(name: string): Binding<T> =>
  (request, value) => {
    request.query[name] = value
  }

export const queryRecord =
  <T extends object>(transform: (value: T) => object = (value) => value): Binding<T> =>
  (request, value) => {
    Object.assign(request.query, transform(value))
  }

export const body =
  <T = any>(transform: (value: T) => unknown = (value) => value): Binding<T> =>
  (request, value) => {
    request.body = transform(value)
  }

/** A named part of a multipart body. An array adds one part for each entry. */
export const part =
  <T extends FormPart | FormPart[] | null | undefined = FormPart>(name: string): Binding<T> =>
  (request, value) => {
    request.parts.push([name, value])
  }

const operation =
  (method: Operation<any, any>['method']) =>
  <B extends Binding<any>[]>(operationPath: string, ...bindings: B): Operation<B, any> => {
    const make = (fields: Pick<Operation<B, any>, 'query' | 'options'>): Operation<B, any> => ({
      method,
      path: operationPath,
      bindings,
      ...fields,
      returns: () => make(fields),
      withQuery: (fixed) => make({ ...fields, query: fixed }),
      withOptions: (options) => make({ ...fields, options }),
    })
    return make({ query: {} })
  }

export const get = operation('GET')
export const post = operation('POST')

const joinPath = (prefix: string, relative: string) =>
  `${prefix.replace(/\/+$/, '')}/${relative.replace(/^\/+/, '')}`

type DeclaredApi<Table> = {
  [Name in keyof Table]: Table[Name] extends Operation<infer B, infer Answer>
    ? (...args: Arguments<B>) => Promise<AxiosResponse<Answer>>
    : never
}

export function declareApi<Table extends Record<string, Operation<any, any>>>(
  prefix: string,
  table: Table,
): DeclaredApi<Table> {
  const call =
    (declared: Operation<Binding<any>[], unknown>) =>
    async (...args: unknown[]) => {
      const request: Request = {
        path: joinPath(prefix, declared.path),
        query: { ...declared.query },
        parts: [],
      }
      declared.bindings.forEach((bind, index) => {
        bind(request, args[index])
      })
      return networkBuilder.request({
        ...declared.options,
        method: declared.method,
        url: request.path,
        params: request.query,
        data: request.parts.length > 0 ? await createForm(request.parts) : request.body,
      })
    }
  return Object.fromEntries(
    Object.entries(table).map(([name, declared]) => [name, call(declared)]),
  ) as DeclaredApi<Table>
}
