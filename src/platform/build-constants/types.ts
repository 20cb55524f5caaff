/** The text constants that a build defines, by their own names. */
export type BuildConstants = Readonly<Record<string, string | undefined>>
