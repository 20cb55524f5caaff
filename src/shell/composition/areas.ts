import { assistantArea } from '@/features/assistant/area'
import { assistantToolsArea } from '@/features/assistant-tools/area'
import { contactsSupportArea } from '@/features/contacts-support/area'
import { expenseArea } from '@/features/expense/area'
import { feedArea } from '@/features/feed/area'
import { groupsEventsArea } from '@/features/groups-events/area'
import { homeNotificationsArea } from '@/features/home-notifications/area'
import { profilesArea } from '@/features/profiles/area'
import { projectsArea } from '@/features/projects/area'
import { requestFormsArea } from '@/features/request-forms/area'
import { searchArea } from '@/features/search/area'
import { staffCardArea } from '@/features/staff-card/area'
import { wikiArea } from '@/features/wiki/area'
import { workArea } from '@/features/work/area'
import { workingToolsArea } from '@/features/working-tools/area'
import type { Area } from '@/foundation/registries/areas'
import { overlaysArea } from '@/overlays/area'
import { provideSheets } from '@/overlays/hosts/sheetRegistry'
import { shellArea } from '@/shell/area'
import { provideScreens } from '@/shell/navigation/screenTable'

/** Every area of the app brings its screens and sheets from its own folder. */
export const areas: Area[] = [
  overlaysArea,
  shellArea,
  feedArea,
  profilesArea,
  groupsEventsArea,
  homeNotificationsArea,
  workArea,
  assistantArea,
  assistantToolsArea,
  projectsArea,
  wikiArea,
  contactsSupportArea,
  searchArea,
  requestFormsArea,
  expenseArea,
  workingToolsArea,
  staffCardArea,
]

const members = <Key extends keyof Area>(key: Key): Area[Key] =>
  Object.assign({}, ...areas.map((area) => area[key]))

provideScreens(members('screens'))
provideSheets(members('sheets'))
