/** The string constants that a build defines, by name. */
export type BuildConstants = Readonly<Record<string, string | undefined>>
