import type { Context } from 'hono'
import { bodyOf, data, kept, type Routes, refuse } from '../../backend'
import type { Texts } from '../../seed/languages'
import { portalJson } from '../work/portal'
import { FOLDER_GROUPS, type Folder, WIKI_FOLDERS, WIKI_TYPES } from './folders'
import { pathTo, seedDocuments, type WikiDocument } from './seedDocuments'

const ROOT = '/wiki/api/public'
const PICKS = { most: 5, fewest: 4 }
const RELATED = 7

type Media = (path: string) => string

export const documentsOf = kept(({ scenario, media }) => (scenario === 'empty' ? [] : seedDocuments(media)))

const languagesOf = (names: Texts) => Object.entries(names).map(([lang, name]) => ({ lang, name }))
const named = <Named extends { id: string; names: Texts }>({ id, names }: Named) => ({
  id,
  name: names.vi,
  languages: languagesOf(names),
})

const folderJson = (media: Media) => (folder: Folder) => ({
  ...named(folder),
  icon: media(`agents/${folder.icon}.svg`),
  superordinateCategoryID: WIKI_TYPES.some(({ id }) => id === folder.parent) ? null : folder.parent,
})

const listedJson =
  (media: Media) =>
  ({ id, picture, texts }: WikiDocument) => ({
    id,
    thumnailImg: picture ? media(`posts/${picture}-small.webp`) : null,
    // Lists only show the highlight.
    document_languages: texts.map((text) => ({ ...text, briefContent: text.highlight })),
  })

function infoOf(id: string) {
  const place = [...WIKI_TYPES, ...WIKI_FOLDERS].find((each) => each.id === id)
  return place && { ...named(place), superordinateCategoryID: 'parent' in place ? place.parent : null }
}

/** The content of a type or a folder. */
function placeJson(documents: WikiDocument[], id: string, media: Media) {
  const inside = WIKI_FOLDERS.filter(({ parent }) => parent === id)
  const isType = WIKI_TYPES.some((type) => type.id === id)
  const own = documents.filter(({ folder, type }) => (isType ? type : folder) === id)
  const picks = own.filter(({ isPick }) => isPick)
  const count = WIKI_TYPES.findIndex((type) => type.id === id) % 2 ? PICKS.fewest : PICKS.most
  const toJson = listedJson(media)
  return {
    data: FOLDER_GROUPS.filter(({ type }) => type === id).map((group) => ({
      id: group.id,
      groupName: group.names.vi,
      groupLang: languagesOf(group.names),
      listCategory: inside.filter((folder) => folder.group === group.id).map(folderJson(media)),
    })),
    foldersNotSection: inside.filter(({ group }) => !group).map(folderJson(media)),
    infoCategory: infoOf(id),
    relatedDocument: (isType ? own.filter(({ isPick }) => !isPick).slice(0, RELATED) : own).map(toJson),
    pickForYou: isType ? picks.slice(0, count).map(toJson) : [],
  }
}

/** The portal's forms that belong to a document. */
function requestsOf({ requests }: WikiDocument, media: Media) {
  const forms = portalJson(media).data.flatMap(({ children }) => children)
  const rows = requests.flatMap((name) =>
    forms
      .filter(({ icon }) => icon.endsWith(`/${name}.svg`))
      .map(({ requestPortalId, link, multiLanguageData }) => ({
        id: String(requestPortalId),
        url: link,
        isActiveMobile: true,
        languages: Object.entries(multiLanguageData).map(([lang, text]) => ({
          lang,
          name: text?.displayName,
        })),
      })),
  )
  return { rows }
}

const detailJson = (document: WikiDocument, media: Media) => ({
  id: document.id,
  documentLanguages: document.texts,
  applyFor: document.applyFor,
  relatedRequests: requestsOf(document, media),
  breadcrumb: pathTo(document.folder).flatMap((id) => infoOf(id) ?? []),
  view: document.view,
  like: document.like,
  dislike: document.dislike,
  supportContact: document.ask[0] ?? null,
  attachments: document.files.map((name, index) => ({
    id: `${document.id}-${index + 1}`,
    name,
    type: name,
    privateURL: media(`documents/${name}`),
    oneTimeURL: media(`documents/${name}`),
  })),
  categoryID: document.folder,
  validFrom: '2024-01-01T00:00:00.000Z',
  validTo: null,
})

/** Other documents of the same type, those in the same folder first. */
function relatedTo(document: WikiDocument, documents: WikiDocument[]) {
  const others = documents.filter(({ id, type }) => id !== document.id && type === document.type)
  const near = others.filter(({ folder }) => folder === document.folder)
  return [...near, ...others.filter((each) => !near.includes(each))].slice(0, RELATED)
}

const closedTo = (c: Context, name: string, supportContactID: string) =>
  c.json({ code: 403, name, data: { supportContactID } }, 403)

export const wikiRoutes: Routes = (app, backend) => {
  const find = (id: unknown) => documentsOf(backend).find((document) => document.id === id)
  const media = (path: string) => backend.state.media(path)

  app.post(`${ROOT}/category/get-type`, (c) =>
    c.json(
      backend.state.scenario === 'empty'
        ? []
        : WIKI_TYPES.map((type) => ({ ...named(type), icon: media(`agents/${type.icon}.svg`) })),
    ),
  )

  app.post(`${ROOT}/category/get-category-by-type`, async (c) => {
    const { typeID = '' } = await bodyOf<{ typeID: string }>(c)
    return infoOf(typeID)
      ? c.json(placeJson(documentsOf(backend), typeID, media))
      : refuse(c, 404, 'No such folder')
  })

  app.post(`${ROOT}/document/get`, async (c) => {
    const document = find((await bodyOf<{ documentID: string }>(c)).documentID)
    if (!document) return refuse(c, 404, 'No such document')
    if (document.refusedBy) return closedTo(c, 'DOCUMENT_PERMISSION_DENIED', document.refusedBy)
    if (document.expiredBy) return closedTo(c, 'DOCUMENT_INACTIVE', document.expiredBy)
    document.view++
    return data(c, detailJson(document, media))
  })

  app.post(`${ROOT}/document/get-related-document`, async (c) => {
    const document = find((await bodyOf<{ documentID: string }>(c)).documentID)
    if (!document) return refuse(c, 404, 'No such document')
    return data(c, { relatedDocument: relatedTo(document, documentsOf(backend)).map(listedJson(media)) })
  })

  app.post(`${ROOT}/document/interactive-document/:documentId`, async (c) => {
    const document = find(c.req.param('documentId'))
    const { actionType } = await bodyOf<{ actionType: string }>(c)
    if (!document) return refuse(c, 404, 'No such document')
    if (actionType !== 'like' && actionType !== 'dislike') return refuse(c, 400, 'Neither liked nor disliked')
    document[actionType]++
    return data(c, { like: document.like, dislike: document.dislike })
  })
}
