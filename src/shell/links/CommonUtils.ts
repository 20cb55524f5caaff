export const CommonUtils = {
  /** The number that the whole text stands for; nothing for a missing or empty value. */
  parseInt: (value: string | number | null | undefined) =>
    value === undefined || value === null || value === '' ? undefined : Number(value),
}
