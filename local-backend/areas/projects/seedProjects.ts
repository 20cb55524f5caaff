/*
 * Builds the demo projects of one user and fills a project with copies of old conversations. Texts
 * and the user's role come from `projectTexts`, while members, files and sizes are drawn from a
 * generator seeded with the user's id. The position of a project decides its age and how many
 * folders and memories it has. All times are counted back from the moment of the call.
 */
import type { ServerPerson } from '../../seed/people'
import { DEMO_ACCOUNTS } from '../../seed/people-table'
import { createRandom } from '../../seed/random'
import type { State } from '../../state'
import type { Conversation } from '../assistant/records'
import { projectTexts } from './projectTexts'
import type { Project, Role } from './records'

const FOLDERS = ['Plans', 'Research', 'Drafts']
/**
 * "Old notes.txt" gets the status `ERROR` because of how its name starts, all others get `READY`.
 */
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

/**
 * The people with whom a user shares demo projects. Other demo users are left out: they have projects with the
 * same names, which would appear twice in their lists.
 */
export const membersFor = (person: ServerPerson, { people }: State) =>
  people.filter((each) => each !== person && !DEMO_ACCOUNTS.includes(each.domain))

export function seedProjects(person: ServerPerson, state: State): Project[] {
  // Expects a user id of one character followed by digits: "u12" gives the seed 712. Anything else
  // after the first character would give NaN.
  const random = createRandom(700 + Number(person.userId.slice(1)))
  const now = Date.now()
  const daysAgo = (days: number) => new Date(now - days * DAY).toISOString()

  return projectTexts(state).map(
    ({ name, description, visibility, role: mine, instructions }, index): Project => {
      const others = random.sample(membersFor(person, state), visibility === 'PRIVATE' ? 0 : random.int(3, 7))
      // If the user is not the owner, the first of the others is.
      const [owner] = mine === 'OWNER' ? [person] : others
      // The owner is named first and again as the person or among the others. The set removes the
      // repetition, so each member appears once and the owner leads the list.
      const members = [...new Set([owner ?? person, person, ...others])].map(({ domain }) => ({
        domain,
        role: (domain === owner?.domain
          ? 'OWNER'
          : domain === person.domain
            ? mine
            : random.pick(['EDITOR', 'VIEWER'])) as Role,
      }))
      // Between none and three folders, by position: index 0 has none, index 3 has all, index 4
      // has none again.
      const folders = FOLDERS.slice(0, index % 4).map((folder) => ({
        id: state.newId('folder'),
        name: folder,
      }))
      // Each project is 1.7 days older than the one before, so index 10 was changed 17 days ago
      // and the order of the texts is also the order by time. Files take turns between the folders
      // and no folder: with two folders, the third file has none. The project at index 2 has no
      // files at all. Memories are 1, 6 and 11 days old, latest first, as the memory routes expect
      // them.
      return {
        id: state.newId('project'),
        name,
        description,
        instructions,
        agentId: `agent-${101 + index}`,
        updatedAt: now - index * 1.7 * DAY,
        members,
        visibility,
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
      }
    },
  )
}

const TALKS = 23

/** Copies old conversations into one project, so that its list has more than one page. */
export function projectTalks(projectId: string, conversations: Conversation[], state: State): Conversation[] {
  // The copies are dated before this time, one day apart, so they come after all originals when
  // sorted by latest change. An empty list gives Infinity here, but then nothing is copied either.
  const oldest = Math.min(...conversations.map(({ updatedAt }) => updatedAt))
  // Takes the last 23 conversations, or all if there are fewer. The messages get an array of their
  // own, so a message added to the copy does not appear in the original.
  return conversations.slice(-TALKS).map((conversation, index) => ({
    ...conversation,
    id: state.newId('conversation'),
    updatedAt: oldest - (index + 1) * DAY,
    isPinned: false,
    messages: [...conversation.messages],
    files: new Map(),
    projectId,
  }))
}
