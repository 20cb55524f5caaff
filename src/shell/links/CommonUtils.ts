export const CommonUtils = {
  /** Converts the whole text to a number, or NaN. Returns undefined for a missing or empty value. */
  parseInt: (value: string | number | null | undefined) =>
    value === undefined || value === null || value === '' ? undefined : Number(value),
}
