import type { ServerPerson } from '../../../seed/people'
import { createRandom } from '../../../seed/random'
import type { State } from '../../../state'

export type Role = 'OWNER' | 'EDITOR' | 'VIEWER'
export interface ProjectFile {
  id: string
  name: string
  size: number
  createdAt: string
  status: string
  folderId: string | null
  uploadedBy: string
}
interface Memory {
  versions: { id: string; input: string; createdAt: string }[]
}
export interface Project {
  id: string
  name: string
  description: string
  instructions: string
  agentId: string
  updatedAt: number
  members: { domain: string; role: Role }[]
  visibility: 'PRIVATE' | 'ORG' | 'SPECIFIC'
  orgRole: Role | null
  invite: { token: string; role: Role } | null
  files: ProjectFile[]
  folders: { id: string; name: string }[]
  /** Each member's own. */
  memories: Map<string, Memory>
  pinnedBy: Set<string>
}

/** name | description | who may come in | my role | instructions */
const PROJECTS = `
Autumn launch|Everything for the release in October|SPECIFIC|OWNER|Answer in short sentences. Name the owner of each open point.
Team day by the sea|Bus, boats, lunch and a plan for rain|SPECIFIC|OWNER|Be cheerful, but always give times and places.
My reading list|Notes on books about good work|PRIVATE|OWNER|
Office move|From floor 6 to floor 11 without losing a plant|ORG|EDITOR|Ask before you write to a supplier.
Customer interviews|What forty people told us this spring|SPECIFIC|EDITOR|Quote people as they spoke. Never use their names.
Onboarding guide|The first hundred days, written by those who just had them|ORG|VIEWER|Explain every abbreviation.
Energy savings|Lights, lifts and a very old air conditioner|SPECIFIC|VIEWER|Use numbers, and say where they come from.
Hackathon|Two days, nine offices, too much coffee|SPECIFIC|EDITOR|
中文手册|新同事手册的中文版|SPECIFIC|OWNER|请用简体中文回答。
Cẩm nang ăn trưa|Quán ngon quanh văn phòng, có ghi chú chay|SPECIFIC|OWNER|Trả lời bằng tiếng Việt, kèm khoảng cách đi bộ.
`
const FOLDERS = ['Plans', 'Research', 'Drafts']
const FILES = [
  'Budget.xlsx',
  'Minutes.docx',
  'Schedule.pdf',
  'Ideas.md',
  'Guests.xlsx',
  'Floor plan.pdf',
  'Old notes.txt',
]
const MEMORIES = [
  'We call the customers "guests".',
  'Deadlines are always Friday, 15:00.',
  'Write the summary first, the details below it.',
]
const DAY = 86_400_000

export const MAX_FILES = 20

export function seedProjects(person: ServerPerson, state: State): Project[] {
  if (state.scenario === 'empty') return []
  const random = createRandom(700 + Number(person.userId.slice(1)))
  const now = Date.now()
  const daysAgo = (days: number) => new Date(now - days * DAY).toISOString()

  return PROJECTS.trim()
    .split('\n')
    .map((row, index): Project => {
      const [name = '', description = '', visibility, mine, instructions = ''] = row.split('|')
      const others = random.sample(
        state.people.filter((each) => each !== person),
        visibility === 'PRIVATE' ? 0 : random.int(3, 7),
      )
      const [owner] = mine === 'OWNER' ? [person] : others
      const members = [...new Set([owner ?? person, person, ...others])].map(({ domain }) => ({
        domain,
        role: (domain === owner?.domain
          ? 'OWNER'
          : domain === person.domain
            ? mine
            : random.pick(['EDITOR', 'VIEWER'])) as Role,
      }))
      const folders = FOLDERS.slice(0, index % 4).map((folder) => ({
        id: state.newId('folder'),
        name: folder,
      }))
      return {
        id: state.newId('project'),
        name,
        description,
        instructions,
        agentId: `agent-${101 + index}`,
        updatedAt: now - index * 1.7 * DAY,
        members,
        visibility: visibility as Project['visibility'],
        orgRole: visibility === 'ORG' ? 'VIEWER' : null,
        invite: null,
        files: random.sample(FILES, index === 2 ? 0 : random.int(2, FILES.length)).map((file, place) => ({
          id: state.newId('document'),
          name: file,
          size: random.int(2000, 3_000_000),
          createdAt: daysAgo(place * 3 + random.int(0, 2)),
          status: file.startsWith('Old') ? 'ERROR' : 'READY',
          folderId: folders[place % (folders.length + 1)]?.id ?? null,
          uploadedBy: random.pick(members).domain,
        })),
        folders,
        memories: new Map([
          [
            person.userId,
            {
              versions: MEMORIES.slice(0, index % 4).map((input, place) => ({
                id: state.newId('memory'),
                input,
                createdAt: daysAgo(place * 5 + 1),
              })),
            },
          ],
        ]),
        pinnedBy: new Set(index === 1 || index === 3 ? [person.userId] : []),
      }
    })
}
