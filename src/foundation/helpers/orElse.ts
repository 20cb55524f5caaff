/** Wraps an async function so that it resolves with `fallback` instead of rejecting. */
export const orElse =
  <Fallback>(fallback: Fallback) =>
  <Args extends unknown[], Result>(operation: (...args: Args) => Promise<Result>) =>
  (...args: Args): Promise<Result | Fallback> =>
    operation(...args).catch(() => fallback)
