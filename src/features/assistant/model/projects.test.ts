import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../services/AiChatbotServices'
import type { AiChatbotStore } from './AiChatbotStore'
import type { ProjectMember } from './records'
import { until, withAssistant } from './testing/withAssistant'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const assistant = withAssistant()

/** Signs in and opens a project that the user owns, with folders, files and a memory. */
async function startInProject() {
  const store = await assistant.start()
  await store.loadProjects()
  await store.loadPinnedProjectIds()
  await store.loadArtifacts()
  const id = store.projects[1]!.id
  await store.loadProjectDetail(id)
  await store.loadProjectFolders(id)
  await store.loadProjectConversations(id)
  await store.loadProjectMemory(id)
  await store.loadProjectMemoryVersions(id)
  jest.clearAllMocks()
  return { store, id }
}

/** All data in the store about artifacts and projects. */
const look = (store: AiChatbotStore) =>
  Object.fromEntries(
    Object.entries(store as object).filter(
      ([name, value]) => /project|artifact/i.test(name) && typeof value !== 'function',
    ),
  )

const file = { uri: 'data:text/plain;base64,aGVsbG8=', name: 'hello.txt', type: 'text/plain', size: 5 }

interface Case {
  run(store: AiChatbotStore, id: string): Promise<unknown>
  /** Checks the changes after a successful request. */
  done(store: AiChatbotStore, before: any, answer: any): void
  /** The message after a failed request. Without one the action rejects. */
  refusal?: string
  success?: string
}

const cases: Record<string, Case> = {
  deleteArtifact: {
    run: (store) => store.deleteArtifact(store.artifacts[0]!.id),
    done: (store, before) => {
      expect(store.artifacts).toEqual(before.artifacts.slice(1))
      expect(store.artifactsPagination?.total).toBe(before.artifactsPagination.total - 1)
    },
  },
  createProject: {
    run: (store) => store.createProject({ name: 'Spring' }),
    done: (store, before, project) => {
      expect(project).toMatchObject({ name: 'Spring', role: 'OWNER' })
      expect(store.projects).toEqual(before.projects)
    },
  },
  updateProjectDetails: {
    run: (store, id) => store.updateProjectDetails(id, { name: 'Spring', description: 'Flowers' }),
    done: (store, before) => {
      const fields = { name: 'Spring', description: 'Flowers' }
      expect(store.projectDetail).toMatchObject({
        ...fields,
        instructions: before.projectDetail.instructions,
      })
      expect(store.projects[1]).toMatchObject(fields)
      expect(store.pinnedProjects[0]).toMatchObject(fields)
    },
  },
  updateProjectInstructions: {
    run: (store, id) => store.updateProjectInstructions(id, 'Rhyme.'),
    done: (store) => expect(store.projectDetail?.instructions).toBe('Rhyme.'),
  },
  deleteProject: {
    run: (store, id) => store.deleteProject(id),
    done: (store, before) => {
      expect(store.projectDetail).toBeUndefined()
      expect(store.projects).toHaveLength(before.projects.length - 1)
      expect(store.pinnedProjectIds).toEqual(before.pinnedProjectIds.slice(1))
    },
  },
  updateProjectAccess: {
    run: (store, id) => store.updateProjectAccess(id, { visibility: 'ORG', role: 'EDITOR' }),
    done: (store) => expect([store.projectVisibility, store.projectOrgRole]).toEqual(['ORG', 'EDITOR']),
  },
  updateProjectMemory: {
    run: (store, id) => store.updateProjectMemory(id, 'Bring cake.'),
    done: (store) => {
      expect(store.projectMemorySummary).toContain('Bring cake.')
      expect(store.projectMemoryVersions[0]?.input).toBe('Bring cake.')
    },
  },
  createProjectFolder: {
    run: (store, id) => store.createProjectFolder(id, 'Cakes'),
    done: (store) => expect(store.projectFolders.at(-1)?.name).toBe('Cakes'),
  },
  joinProjectByInvite: {
    run: async (store, id) => {
      const link = await AiChatbotServices.createProjectInviteLink(id, 'VIEWER')
      return store.joinProjectByInvite(link.token)
    },
    done: (store, before, answer) => {
      expect(answer).toEqual({ projectId: before.projectDetail.id })
      expect(store.projects).toEqual(before.projects)
    },
  },
  pinProject: {
    run: (store) => store.pinProject(store.projects[0]!.id),
    done: (store, before) =>
      expect(store.pinnedProjects).toEqual([before.projects[0], ...before.pinnedProjects]),
    refusal: 'Failed to pin project',
    success: 'Project pinned',
  },
  unpinProject: {
    run: (store, id) => store.unpinProject(id),
    done: (store, before) => expect(store.pinnedProjects).toEqual(before.pinnedProjects.slice(1)),
    refusal: 'Failed to unpin project',
    success: 'Project unpinned',
  },
  deleteProjectMemoryVersion: {
    run: (store, id) => store.deleteProjectMemoryVersion(id, store.projectMemoryVersions[0]!.id),
    done: (store) => {
      expect(store.projectMemoryVersions).toEqual([])
      expect(store.projectMemorySummary).toBeUndefined()
    },
    refusal: 'Failed to delete memory entry.',
  },
  deleteAllProjectMemory: {
    run: (store, id) => store.deleteAllProjectMemory(id),
    done: (store) =>
      expect([store.projectMemorySummary, store.projectMemoryVersions]).toEqual([undefined, []]),
    refusal: 'Failed to delete memory.',
  },
  uploadProjectDocument: {
    run: (store, id) => store.uploadProjectDocument(id, file, store.projectFolders[0]!.id),
    done: (store, before) => {
      expect(store.projectDocuments[0]).toMatchObject({
        name: 'hello.txt',
        folderId: before.projectFolders[0].id,
      })
      expect(store.projectDocumentsCapacity?.usedFiles).toBe(before.projectDocumentsCapacity.usedFiles + 1)
      expect(store.uploadingProjectDocuments).toEqual([])
    },
    refusal: 'Failed to upload file. Please try again.',
  },
  deleteProjectDocument: {
    run: (store, id) => store.deleteProjectDocument(id, store.projectDocuments[0]!.id),
    done: (store, before) => {
      const { usedFiles, usedBytes } = before.projectDocumentsCapacity
      expect(store.projectDocuments).toEqual(before.projectDocuments.slice(1))
      expect(store.projectDocumentsCapacity).toMatchObject({
        usedFiles: usedFiles - 1,
        usedBytes: usedBytes - before.projectDocuments[0].size,
      })
    },
    refusal: 'Failed to delete file. Please try again.',
  },
  renameProjectFolder: {
    run: (store, id) => store.renameProjectFolder(id, store.projectFolders[0]!.id, 'Old plans'),
    done: (store) => expect(store.projectFolders[0]?.name).toBe('Old plans'),
    refusal: 'Failed to rename folder. Please try again.',
  },
  deleteProjectFolder: {
    run: (store, id) => store.deleteProjectFolder(id, store.projectFolders[0]!.id),
    done: (store, before) => {
      expect(store.projectFolders).toEqual([])
      expect(store.projectUnfiledCount).toBe(before.projectDocuments.length)
    },
    refusal: 'Failed to delete folder. Please try again.',
  },
}

test.each(Object.entries(cases))('%s', async (name, { run, done, refusal, success }) => {
  const { store, id } = await startInProject()
  const before = look(store)

  await assistant.fail('*')
  if (refusal) {
    await run(store, id)
    expect(showSnackBar).toHaveBeenLastCalledWith({ message: refusal })
  } else await expect(run(store, id)).rejects.toMatchObject({ response: { status: 500 } })
  const uploads = name === 'uploadProjectDocument' ? [{ fileName: 'hello.txt', failed: true }] : []
  expect(look(store)).toEqual({
    ...before,
    uploadingProjectDocuments: uploads.map((each) => expect.objectContaining(each)),
  })

  jest.clearAllMocks()
  const answer = await run(store, id)
  done(store, before, answer)
  if (success) expect(showSnackBar).toHaveBeenCalledWith({ message: success })
  else expect(showSnackBar).not.toHaveBeenCalled()
})

test('a failed deletion restores exactly the quota that it had freed', async () => {
  const { store, id } = await startInProject()
  const { documents, capacity } = await AiChatbotServices.getProjectDocuments(id)
  const [document, ...others] = documents
  const answer = {
    documents: [{ ...document!, size: 2000 }, ...others],
    capacity: { ...capacity, usedBytes: 1000 },
  }
  jest.spyOn(AiChatbotServices, 'getProjectDocuments').mockResolvedValueOnce(answer)
  await store.loadProjectDetail(id)
  await assistant.fail('*')
  const deletion = store.deleteProjectDocument(id, document!.id)
  expect(store.projectDocumentsCapacity?.usedBytes).toBe(0)
  await deletion
  expect(store.projectDocumentsCapacity?.usedBytes).toBe(1000)
})

test('an empty page is the last one, even if the server reports another', async () => {
  const store = await assistant.start()
  const page = { items: [], pagination: { hasNextPage: true, total: 40 } }
  jest.spyOn(AiChatbotServices, 'getProjects').mockResolvedValueOnce(page)
  await store.loadProjects()
  expect(store.projectsPagination?.hasNextPage).toBe(false)
})

test('a list that is loading ignores another request', async () => {
  const store = await assistant.start()
  await store.loadProjects()
  const { projects } = store
  const reload = store.loadProjects(2)
  await store.loadProjects(1, { search: 'nothing of that name' })
  await reload
  expect(store.projects.slice(0, projects.length)).toEqual(projects)
  await store.loadProjects(1, { search: 'nothing of that name' })
  expect(store.projects).toEqual([])
})

test('after a lost deletion of the memory, only entries that the server still has are listed', async () => {
  const { store, id } = await startInProject()
  const { deleteAllProjectMemory } = AiChatbotServices
  jest.spyOn(AiChatbotServices, 'deleteAllProjectMemory').mockImplementationOnce(async (projectId) => {
    await deleteAllProjectMemory(projectId)
    await store.updateProjectMemory(id, 'Bring cake.')
    throw new Error('Network Error')
  })
  await store.deleteAllProjectMemory(id)
  expect(store.projectMemoryVersions.map(({ input }) => input)).toEqual(['Bring cake.'])
})

test('a change counts as successful even if reloading afterwards fails', async () => {
  const { store, id } = await startInProject()
  const { projectDocuments, projectMemoryVersions } = store
  await assistant.fail('projects/*', {
    path: '/ai-chatbot/v2/api/projects/*',
    method: 'GET',
    kind: 500,
    times: 5,
  })
  await store.uploadProjectDocument(id, file)
  await store.createProjectFolder(id, 'Cakes')
  await store.updateProjectMemory(id, 'Bring cake.')
  expect(showSnackBar).not.toHaveBeenCalled()
  expect([store.projectDocuments, store.projectMemoryVersions]).toEqual([
    projectDocuments,
    projectMemoryVersions,
  ])
  expect(store.uploadingProjectDocuments).toMatchObject([{ fileName: 'hello.txt', failed: false }])

  await store.loadProjectDetail(id)
  expect(store.projectDocuments[0]?.name).toBe('hello.txt')
  expect(store.uploadingProjectDocuments).toEqual([])
})

test('an access change neither restores removed members nor removes new ones', async () => {
  const { store, id } = await startInProject()
  const [removed, changed, ...others] = store.projectMembers.filter(({ role }) => role !== 'OWNER')
  const role = changed!.role === 'EDITOR' ? 'VIEWER' : 'EDITOR'
  const change = (members: (held: ProjectMember[]) => ProjectMember[]) =>
    store.updateProjectAccess(id, (held) => ({ visibility: 'SPECIFIC', members: members(held) }))
  const joined = { domain: 'just.joined', role: 'VIEWER' } as const
  await AiChatbotServices.updateProjectAccess(id, {
    visibility: 'SPECIFIC',
    members: [removed!, changed!, ...others, joined],
  })
  await assistant.fail(`projects/${id}/members`, { delay: 40, times: 1 })
  const changes = [
    change((held) => held.filter(({ domain }) => domain !== removed!.domain)),
    change((held) => held.map((each) => (each.domain === changed!.domain ? { ...each, role } : each))),
  ]
  store.clearProjectDetail()
  await Promise.all(changes)
  await store.loadProjectDetail(id)
  expect(store.projectMembers.slice(1)).toEqual([{ ...changed, role }, ...others, joined])
})

test('access loaded during a change does not hide the change', async () => {
  const { store, id } = await startInProject()
  await assistant.fail(`projects/${id}/members`, { method: 'PUT', delay: 100, times: 1 })
  const change = store.updateProjectAccess(id, { visibility: 'ORG', role: 'EDITOR' })
  await store.loadProjectDetail(id)
  expect(store.projectVisibility).not.toBe('ORG')
  await change
  expect(store.projectVisibility).toBe('ORG')
})

test('the file count of a folder follows deletions and is restored after a failure', async () => {
  const { store, id } = await startInProject()
  const counts = () => [...store.projectFolders.map((each) => each.documentCount), store.projectUnfiledCount]
  const before = counts()
  const filed = store.projectDocuments.find(({ folderId }) => folderId === store.projectFolders[0]!.id)!
  // The server's response to a user who has been removed from the project.
  await assistant.fail('*', { kind: 404 })
  const deletion = store.deleteProjectDocument(id, filed.id)
  expect(counts()).toEqual([before[0]! - 1, ...before.slice(1)])
  await deletion
  expect(counts()).toEqual(before)
  await store.deleteProjectDocument(id, filed.id)
  expect(counts()).toEqual([before[0]! - 1, ...before.slice(1)])
})

test('an outdated list of files neither hides a new file nor restores a deleted one', async () => {
  const { store, id } = await startInProject()
  const deleted = store.projectDocuments[0]!
  const read = AiChatbotServices.getProjectDocuments
  let answerLate = () => {}
  jest.spyOn(AiChatbotServices, 'getProjectDocuments').mockImplementationOnce(async () => {
    const answer = await read(id)
    await new Promise<void>((resolve) => {
      answerLate = resolve
    })
    return answer
  })
  const waiting = answerLate
  const late = store.uploadProjectDocument(id, file)
  await until(() => answerLate !== waiting)
  await store.uploadProjectDocument(id, {
    ...file,
    uri: 'data:text/plain;base64,SGVsbG8=',
    name: 'second.txt',
  })
  await store.deleteProjectDocument(id, deleted.id)
  answerLate()
  await late
  const names = store.projectDocuments.map(({ name }) => name)
  expect(names.slice(0, 2)).toEqual(['second.txt', 'hello.txt'])
  expect(store.projectDocuments).not.toContainEqual(deleted)
})

test('late responses for one project do not show in another', async () => {
  const store = await assistant.start()
  await store.loadProjects()
  const [first, second] = store.projects.map(({ id }) => id) as [string, string]
  await assistant.fail(`projects/${first}`, { delay: 60, times: 3 })
  const late = [
    store.loadProjectDetail(first),
    store.loadProjectConversations(first),
    store.loadProjectMemory(first),
  ]
  const access = store.updateProjectAccess(first, { visibility: 'ORG', role: 'EDITOR' })
  const loads = [
    store.loadProjectDetail(second),
    store.loadProjectConversations(second),
    store.loadProjectMemory(second),
  ]
  await Promise.all(loads)
  const shown = look(store)
  expect(store.projectDetail?.id).toBe(second)
  expect(store.projectConversations.length).toBeGreaterThan(0)
  await Promise.all([...late, access])
  expect(look(store)).toEqual(shown)
})
