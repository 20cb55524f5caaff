const silent = (..._values: unknown[]): void => undefined

/** The start-up code's console logger. It writes nothing: its callers pass what no log may hold. */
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
