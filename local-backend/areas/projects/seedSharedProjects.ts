import type { ServerPerson } from '../../seed/people'
import { createRandom } from '../../seed/random'
import type { State } from '../../state'
import { MAX_FILES, type Project, type ProjectFile } from './records'
import { membersFor } from './seedProjects'

/** name | description | members besides the owner | folders | files | maximum number of files */
const PROJECTS = `
Partner conference|Thirty people, two languages, one very long agenda|30|Speakers,Rooms,Travel|14|40
Brand library|Logos, templates and everything else that fits|4|Logos,Templates|20|20
Field archive|Every report since we began|2|2024,2025,2026,Maps,Photos,Contracts|200|500
Garden plans|A roof, some soil and good intentions|0|Ideas|0|20
`

const ENDINGS = ['docx', 'pdf', 'xlsx', 'pptx', 'jpg', 'jpeg', 'png', 'md', 'doc', 'xls', 'ppt', 'txt']
const SUBJECTS = [
  'Agenda',
  'Budget',
  'Checklist',
  'Floor plan',
  'Guidelines',
  'Minutes',
  'Overview',
  'Report',
]
/** People who have left the company and are in no directory. */
const FORMER = ['former.colleague', 'an.intern2023']
const DAY = 86_400_000

/** Projects that the user owns: some with many members and files, one with none. */
export function seedSharedProjects(person: ServerPerson, state: State): Project[] {
  if (state.scenario === 'empty') return []
  const random = createRandom(4100 + Number(person.userId.slice(1)))
  const now = Date.now()
  const others = membersFor(person, state).map(({ domain }) => domain)

  return PROJECTS.trim()
    .split('\n')
    .map((row, index): Project => {
      const [name = '', description = '', people, folderNames = '', files, room] = row.split('|')
      const count = Number(people)
      const invited = [...FORMER.slice(0, count > 2 ? 2 : 0), ...random.sample(others, count)].slice(0, count)
      const folders = folderNames.split(',').map((folder) => ({ id: state.newId('folder'), name: folder }))
      const file = (place: number): ProjectFile => ({
        id: state.newId('document'),
        name: `${SUBJECTS[place % SUBJECTS.length]} ${place + 1}.${ENDINGS[place % ENDINGS.length]}`,
        size: random.int(900, 4_900_000),
        createdAt: new Date(now - place * 0.8 * DAY).toISOString(),
        status: place % 9 === 4 ? 'PROCESSING_FAILED' : 'READY',
        folderId: folders[place % (folders.length + 1)]?.id ?? null,
        uploadedBy: random.pick([person.domain, ...invited]),
      })
      return {
        id: state.newId('project'),
        name,
        description,
        instructions: '',
        agentId: 'agent-101',
        updatedAt: now - (25 + index) * DAY,
        members: [
          { domain: person.domain, role: 'OWNER' },
          ...invited.map((domain) => ({ domain, role: random.pick(['EDITOR', 'VIEWER'] as const) })),
        ],
        visibility: 'SPECIFIC',
        orgRole: null,
        invite: null,
        files: Array.from({ length: Number(files) }, (_, place) => file(place)),
        maxFiles: Number(room) || MAX_FILES,
        folders,
        memories: new Map(),
      } as Project
    })
}
