/*
 * Manages the files and folders of a project. Files do not sit inside folder records: each file
 * points to its folder by `folderId`, and null means that it has none. Any role may read, while
 * changes need one of the `EDITORS` roles. Each change answers with the complete current list, in
 * the same form as the matching GET, so a client can simply replace what it shows.
 */
import { bodyOf, data, type Routes, refuse } from '../../backend'
import { store } from '../../routes/upload'
import { API } from '../assistant/api'
import { type Call, EDITORS, inProjectOf, roleIn } from './projectAccess'
import { MAX_FILES, type Project } from './records'

/** The files of a project and their folders. */
export const fileRoutes: Routes = (app, backend) => {
  const inProject = inProjectOf(backend)

  // The default only replaces undefined, so a project with `maxFiles` 0 really has no room.
  const roomOf = ({ maxFiles = MAX_FILES }: Project) => maxFiles
  const showFiles = (c: Call, project: Project) => {
    const { files } = project
    return data(c, {
      documents: files,
      capacity: {
        usedFiles: files.length,
        maxFiles: roomOf(project),
        usedBytes: files.reduce((sum, { size }) => sum + size, 0),
      },
    })
  }
  const documents = `${API}/projects/:id/documents`
  app.get(documents, inProject(showFiles))
  app.post(
    documents,
    inProject(async (c, project) => {
      // A body that cannot be read as a form ends in the 400 below instead of an exception.
      const form = await c.req.formData().catch(() => undefined)
      // Takes only the first file sent as `files`. Text values under that name are skipped.
      const [file] = form?.getAll('files').filter((part): part is File => typeof part !== 'string') ?? []
      const folderId = form?.get('folderId')
      if (!file) return refuse(c, 400, 'No part "files"')
      const { name, bytes } = await store(file, backend)
      // Another upload may have taken the last place while this file was being stored.
      if (project.files.length >= roomOf(project)) return refuse(c, 409, 'The project is full')
      // Nothing is awaited between the check and this insert, so two uploads cannot both take the
      // last place: at 19 of 20 files, the first to get here wins and the other is refused. New
      // files go to the front. An unknown folder id is stored as null, so no file points to a
      // folder that does not exist.
      project.files.unshift({
        id: backend.state.newId('document'),
        name,
        size: bytes.length,
        createdAt: new Date().toISOString(),
        status: 'READY',
        folderId: project.folders.find(({ id }) => id === folderId)?.id ?? null,
        uploadedBy: c.get('user').domain,
      })
      project.updatedAt = Date.now()
      return showFiles(c, project)
    }, EDITORS),
  )
  app.delete(
    documents,
    inProject(async (c, project) => {
      const { documentIds = [] } = await bodyOf<{ documentIds: string[] }>(c)
      const person = c.get('user')
      // Unknown ids are ignored as long as at least one id matches.
      const wanted = project.files.filter(({ id }) => documentIds.includes(id))
      if (!wanted.length) return refuse(c, 404, 'No such file')
      // One foreign file is enough to refuse the whole request for anybody but an owner. Nothing
      // is deleted in that case.
      const isForeign = wanted.some(({ uploadedBy }) => uploadedBy !== person.domain)
      if (isForeign && roleIn(project, person) !== 'OWNER') return refuse(c, 403, 'This is not your file')
      project.files = project.files.filter(({ id }) => !documentIds.includes(id))
      return showFiles(c, project)
    }, EDITORS),
  )

  // The counts are worked out from the files for each answer, so moving or deleting files needs no
  // counter to be updated.
  const showFolders = (c: Call, { folders, files }: Project) =>
    data(c, {
      folders: folders.map((folder) => ({
        ...folder,
        documentCount: files.filter(({ folderId }) => folderId === folder.id).length,
      })),
      unfiledCount: files.filter(({ folderId }) => !folderId).length,
    })
  app.get(`${API}/projects/:id/folders`, inProject(showFolders))
  app.post(
    `${API}/projects/:id/folders`,
    inProject(async (c, project) => {
      const { name = '' } = await bodyOf<{ name: string }>(c)
      if (!name.trim()) return refuse(c, 400, 'A folder needs a name')
      project.folders.push({ id: backend.state.newId('folder'), name: name.trim() })
      return showFolders(c, project)
    }, EDITORS),
  )
  // Adds the folder lookup to `inProject`. The role is checked first, so a viewer gets 403 even
  // for a folder that does not exist.
  const inFolder = (
    work: (c: Call, project: Project, folder: Project['folders'][0]) => Response | Promise<Response>,
  ) =>
    inProject((c, project) => {
      const folder = project.folders.find(({ id }) => id === c.req.param('folderId'))
      return folder ? work(c, project, folder) : refuse(c, 404, 'No such folder')
    }, EDITORS)
  app.patch(
    `${API}/projects/:id/folders/:folderId`,
    inFolder(async (c, project, folder) => {
      const { name = '' } = await bodyOf<{ name: string }>(c)
      if (!name.trim()) return refuse(c, 400, 'A folder needs a name')
      // `folder` is the object from the project's own list, so changing it here is enough.
      folder.name = name.trim()
      return showFolders(c, project)
    }),
  )
  // The files of a deleted folder are kept, without a folder.
  app.delete(
    `${API}/projects/:id/folders/:folderId`,
    inFolder((c, project, folder) => {
      project.folders = project.folders.filter((each) => each !== folder)
      // Without this reset, the files would be counted neither in a folder nor in `unfiledCount`.
      for (const file of project.files) if (file.folderId === folder.id) file.folderId = null
      return showFolders(c, project)
    }),
  )
}
