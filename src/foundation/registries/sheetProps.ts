/**
 * The properties of every sheet by its name. Each area adds its own:
 *   declare module '@/foundation/registries/sheetProps' { interface SheetProps { wikiNote: { id: string } } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas
export interface SheetProps {}
export type SheetName = keyof SheetProps
