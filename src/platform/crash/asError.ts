export const asError = (value: unknown) => (value instanceof Error ? value : new Error(String(value)))
