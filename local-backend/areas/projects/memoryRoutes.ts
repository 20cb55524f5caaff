/*
 * Stores short notes per project and user and shows them as one summary. The summary itself is
 * never stored: it is joined from the entries for each answer, so adding or removing an entry is
 * all that a change has to do. New entries go to the front, which makes the first one the latest.
 * Every role can read its own memory, but changing it needs one of the `EDITORS` roles.
 */
import { bodyOf, data, type Routes, refuse } from '../../backend'
import { API } from '../assistant/api'
import { type Call, EDITORS, inProjectOf } from './projectAccess'
import type { Project } from './records'

/** What the assistant remembers in a project, separately for each member. */
export const memoryRoutes: Routes = (app, backend) => {
  const inProject = inProjectOf(backend)

  // Also stores the memory if it was just created. Without that, the first entry added by a
  // handler would be lost.
  const memoryOf = (c: Call, project: Project) => {
    const { userId } = c.get('user')
    const memory = project.memories.get(userId) ?? { versions: [] }
    project.memories.set(userId, memory)
    return memory
  }
  const showMemory = (c: Call, project: Project) => {
    const { versions } = memoryOf(c, project)
    // If "B" was added after "A", the summary is "B A". Without entries, both values are null.
    return data(c, {
      summary: versions.map(({ input }) => input).join(' ') || null,
      updatedAt: versions[0]?.createdAt ?? null,
    })
  }
  app.get(`${API}/projects/:id/memory`, inProject(showMemory))
  app.patch(
    `${API}/projects/:id/memory`,
    inProject(async (c, project) => {
      const { input = '' } = await bodyOf<{ input: string }>(c)
      if (!input.trim()) return refuse(c, 400, 'Nothing to remember')
      const version = { id: backend.state.newId('memory'), input, createdAt: new Date().toISOString() }
      memoryOf(c, project).versions.unshift(version)
      return showMemory(c, project)
    }, EDITORS),
  )
  app.delete(
    `${API}/projects/:id/memory`,
    inProject((c, project) => {
      // Clears only the caller's entries. Those of other members stay.
      memoryOf(c, project).versions = []
      return showMemory(c, project)
    }, EDITORS),
  )
  app.get(
    `${API}/projects/:id/memory/versions`,
    inProject((c, project) => data(c, memoryOf(c, project).versions)),
  )
  app.delete(
    `${API}/projects/:id/memory/versions/:versionId`,
    inProject((c, project) => {
      const memory = memoryOf(c, project)
      const id = c.req.param('versionId')
      if (!memory.versions.some((version) => version.id === id)) return refuse(c, 404, 'No such entry')
      memory.versions = memory.versions.filter((version) => version.id !== id)
      return showMemory(c, project)
    }, EDITORS),
  )
}
