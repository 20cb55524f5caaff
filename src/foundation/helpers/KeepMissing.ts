/** The return type of functions that convert a string but return `null` and `undefined` unchanged. */
export type KeepMissing<T> = T extends string ? string : T
