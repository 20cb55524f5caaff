/*
 * Supplies the names, descriptions, access and instructions of a user's demo projects. The written
 * rows come first, then combinations of themes and places fill the list up to the number set for
 * the scenario. Everything follows from the position in the list and nothing is random, so a
 * scenario gives the same texts for every user.
 */
import type { State } from '../../state'
import type { Project, Role } from './records'

export interface ProjectText {
  name: string
  description: string
  visibility: Project['visibility']
  /** The role of the user for whom the demo project is created. */
  role: Role
  instructions: string
}

/** name | description | visibility | the user's role | instructions */
const OWN = `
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
Questions and answers for everybody who will ever have to explain to a new colleague how travel bookings, visas and expenses work in nine offices|All of it in one place, because nobody should have to ask three people in three time zones before they may buy a train ticket|ORG|OWNER|Link the form for each step.
`
/** topic | description. Each topic makes one project for each place. */
const THEMES = `
Welcome week|Badges, laptops and a lunch with the whole floor
Supplier talks|Offers, notes and who promised what
Green office|Less paper, less plastic, more plants
Release notes|
Parking plan|Who parks where while the garage is closed
Town hall|Questions, slides and the order of speakers
Budget|Numbers of the year and what is left of them
`
const PLACES = ['Hanoi', 'Da Nang', 'Bangkok', 'Jakarta', 'Taipei', 'Singapore', 'Seoul', 'Kuala Lumpur']
/**
 * The length equals the number of themes. `projectTexts` relies on its additional shift by `turn`
 * to give a theme different access in different places.
 */
const ACCESS: [Project['visibility'], Role][] = [
  ['SPECIFIC', 'OWNER'],
  ['ORG', 'VIEWER'],
  ['PRIVATE', 'OWNER'],
  ['SPECIFIC', 'EDITOR'],
  ['ORG', 'OWNER'],
  ['SPECIFIC', 'VIEWER'],
  ['ORG', 'EDITOR'],
]
const RULE = 'Say what is known, what is not, and whom to ask. '
/**
 * The number of projects for each scenario. The written rows are part of it: of the 66 in
 * `default`, 11 are written and 55 are generated.
 */
const COUNTS = { default: 66, empty: 0, busy: 560 }

/**
 * Trimming removes the line breaks at both ends of the table, which would otherwise become empty
 * rows. A text must not contain "|", as that would shift the columns after it.
 */
const rowsOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((row) => row.split('|'))

/** The texts and roles of a user's demo projects, latest change first. */
export function projectTexts({ scenario }: State): ProjectText[] {
  // The casts check nothing, so a new row must spell its visibility and role exactly as the types
  // do.
  const own = rowsOf(OWN).map(([name = '', description = '', visibility, role, instructions = '']) => ({
    name,
    description,
    visibility: visibility as Project['visibility'],
    role: role as Role,
    instructions,
  }))
  const themes = rowsOf(THEMES)
  const more = Array.from({ length: Math.max(0, COUNTS[scenario] - own.length) }, (_, index): ProjectText => {
    const [theme, description = ''] = themes[index % themes.length] ?? []
    // Goes up by one after each round through the themes, and so selects the place. Index 7 is the
    // first theme again, now in Da Nang and with the second access pair.
    const turn = Math.floor(index / themes.length)
    // Keeps names distinct once all places are used up: the first 56 have no year, then index 56
    // gives turn 8 and "Welcome week Hanoi 2025".
    const year = turn < PLACES.length ? '' : ` ${2026 - Math.floor(turn / PLACES.length)}`
    const [visibility, role] = ACCESS[(index + turn) % ACCESS.length] ?? ['PRIVATE', 'OWNER']
    // `repeat` drops the fraction: 8000 / 49 makes 163 copies, or 7987 characters. Of the others,
    // those with an index divisible by 3 have no instructions.
    return {
      name: `${theme} ${PLACES[turn % PLACES.length]}${year}`,
      description,
      visibility,
      role,
      // One project has instructions of almost the maximum length.
      instructions: index === 0 ? RULE.repeat(8000 / RULE.length) : index % 3 ? RULE.trim() : '',
    }
  })
  // Needed for `empty`, where the written rows alone are already more than the count of 0.
  return [...own, ...more].slice(0, COUNTS[scenario])
}
