/*
 * Filled person with a slim part of a second one behind; separate closed subpaths keep a gap
 * between the two.
 */
import { solidIcon } from './drawing/createIcon'

export const PeopleFilledIcon = solidIcon(
  'M5 7.5a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM2 19.5A5.5 5.5 0 0 1 7.5 14h3a5.5 5.5 0 0 1 5.5 5.5a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 2 19.5ZM15 3.8a4 4 0 0 1 0 7.4a6 6 0 0 0 0-7.4ZM17 14.2a5.5 5.5 0 0 1 5 5.3a1.5 1.5 0 0 1-1.5 1.5h-2.8a3.4 3.4 0 0 0 .3-1.5a7.5 7.5 0 0 0-1.9-5.1Z',
)
