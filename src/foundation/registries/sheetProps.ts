/**
 * Maps each sheet to its props. Each feature area declares its own:
 *   declare module '@/foundation/registries/sheetProps' { interface SheetProps { wikiNote: { id: string } } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the feature areas declare its members
export interface SheetProps {}
export type SheetName = keyof SheetProps
