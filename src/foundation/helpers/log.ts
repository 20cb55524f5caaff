const silent = (..._values: unknown[]): void => undefined

/** The logger of the start-up code. Writes nothing, because callers pass data that must not be logged. */
export const log = {
  black: silent,
  red: silent,
  green: silent,
  yellow: silent,
  blue: silent,
  magenta: silent,
  cyan: silent,
  white: silent,
  underline: silent,
}
