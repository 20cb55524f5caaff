import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { createRandom, type Random } from '../../seed/random'
import type { State } from '../../state'
import { pick, type Recipe } from './pen'
import { RECIPES } from './recipes'
import { SHOWN_PARCELS } from './recipes/parcels'
import { SUPPORT_REQUESTS } from './recipes/support'
import * as say from './sentences'
import { ENDS, type HistoryEntry, type Status, type Task } from './tasks'

const DAY = 86_400_000

/** The number of tasks for the main demo user, and for everyone else. */
const SIZES = {
  default: [
    { open: 66, handled: 132, requests: 66 },
    { open: 5, handled: 3, requests: 0 },
  ],
  busy: [
    { open: 264, handled: 528, requests: 264 },
    { open: 20, handled: 12, requests: 0 },
  ],
}

const WAITING: Status[] = ['open', 'inprogress', 'open', 'processing']
const HANDLED: Status[] = ['complete', 'complete', 'reject', 'close']
const FILED: Status[] = [
  'open',
  'inprogress',
  'complete',
  'processing',
  'reject',
  'close',
  'cancel',
  'hold',
  'expired',
  'failed',
]
const PARCELS: Status[] = ['open', 'awaitingPickup', 'pickedUp', 'delivered', 'cancelled', 'processing']

/** The history of a request, oldest first: filed, discussed, and perhaps decided. */
function tell(random: Random, now: number, { time, creator, assignee = creator, action }: Task) {
  const talk = random.pick([0, 0, 1, 2, 3, 6])
  const at = (step: number) => time + ((now - time) * step) / (talk + 2)
  const entries: HistoryEntry[] = [{ actor: creator, action: 'submit', name: 'Submitted', time, note: '' }]
  for (let i = 1; i <= talk; i++) {
    const actor = i % 2 ? assignee : creator
    const words = pick({ random, lang: actor.motherTongue }, say.COMMENTS)
    const content = `<p>${words}</p><p><img alt="" src="/media/posts/desk-morning-small.webp"></p>`
    const note = [`<p>${words}</p>`, JSON.stringify({ content }), `${words} {ref. 12}`][i % 3]
    entries.push({ actor, action: 'comment', name: 'Commented', time: at(i), note })
  }
  if (action) {
    const isTakenBack = action[0] === 'cancel'
    const answers = action[0] === 'reject' ? say.REFUSALS : say.ANSWERS
    entries.push({
      actor: isTakenBack ? creator : assignee,
      action: action[0],
      name: action[1],
      time: at(talk + 1),
      note: isTakenBack ? '' : `<p>${pick({ random, lang: assignee.motherTongue }, answers)}</p>`,
    })
  }
  return entries
}

/** The tasks of all people, the newest first. */
export function seedTasks({ scenario, people, byDomain }: State, { mediaOrigin }: Backend): Task[] {
  if (scenario === 'empty') return []
  const random = createRandom(17)
  const now = Date.now()
  const media = (path: string) => `${mediaOrigin}/media/${path}`
  const tasks: Task[] = []

  function file(recipe: Recipe, age: number, status: Status, creator: ServerPerson, receiver?: ServerPerson) {
    const time = now - 20 * 60_000 - age * DAY
    const id = 48_001 + tasks.length
    const assignee = status === 'draft' ? undefined : receiver
    const isDone = Boolean(ENDS[status])
    const task: Task = {
      id,
      service: recipe.service,
      time,
      status,
      creator,
      assignee,
      action: ENDS[status],
      history: [],
      ...recipe.write({ random, media, time, id, lang: creator.motherTongue, creator, assignee, isDone }),
    }
    if (status !== 'draft') task.history = tell(random, now, task)
    tasks.push(task)
  }

  const received = RECIPES.filter(({ isOrder }) => !isOrder)
  const [many, few] = SIZES[scenario]
  for (const person of people) {
    const count = person === byDomain.get('linh.nguyen') ? many : few
    const colleagues = people.filter((other) => other !== person)
    const ageOf = (i: number, total: number, days: number) => ((i + random.next()) / total) * days

    for (let i = 0; i < count.open; i++) {
      const status = WAITING[i % WAITING.length]
      file(received[i % received.length], ageOf(i, count.open, 25), status, random.pick(colleagues), person)
    }
    for (let i = 0; i < count.handled; i++) {
      const recipe = received[(i * 5) % received.length]
      const status = HANDLED[i % HANDLED.length]
      file(recipe, 3 + ageOf(i, count.handled, 300), status, random.pick(colleagues), person)
    }
    for (let i = 0; i < count.requests; i++) {
      const recipe = RECIPES[i % RECIPES.length]
      const statuses = recipe.service === 'AF' ? PARCELS : FILED
      const status = statuses[(i + Math.floor(i / RECIPES.length)) % statuses.length]
      const team = colleagues.filter(({ departmentKey }) => departmentKey === recipe.team)
      const isDraft = recipe.hasDrafts && i % 4 === 2
      file(recipe, ageOf(i, count.requests, 120), isDraft ? 'draft' : status, person, random.pick(team))
    }
  }

  // The main demo user has parcels of every size and status at the top of their requests.
  const sender = byDomain.get('linh.nguyen')!
  const desk = people.filter(({ departmentKey }) => departmentKey === 'workplace')
  SHOWN_PARCELS.forEach(([status, recipe], i) => {
    file(recipe, (i + 1) / 50, status, sender, random.pick(desk))
  })
  SUPPORT_REQUESTS.forEach((recipe, i) => {
    file(recipe, 3 + i * 4, FILED[(i * 3) % FILED.length], sender, random.pick(desk))
  })
  return tasks.sort((a, b) => b.time - a.time)
}

const seeded = kept(seedTasks)
const additions = new WeakMap<Backend, (() => void)[]>()
const complete = new WeakSet<Task[]>()

/** Calls `add` whenever tasks are seeded, to add an area's requests. Use it where an area adds its routes. */
export function whenSeeded(backend: Backend, add: () => void) {
  additions.set(backend, [...(additions.get(backend) ?? []), add])
}

/** All tasks, the newest first. */
export function tasksOf(backend: Backend) {
  const tasks = seeded(backend)
  if (!complete.has(tasks)) {
    // Set this before calling the areas, because filing a request calls this function again.
    complete.add(tasks)
    for (const add of additions.get(backend) ?? []) add()
  }
  return tasks
}
