/** A text stays a text; a missing one comes back as it was. */
export type KeepMissing<T> = T extends string ? string : T
