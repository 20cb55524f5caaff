/** Wraps an asynchronous operation so that it never fails: it gives the fallback instead. */
export const orElse =
  <Fallback>(fallback: Fallback) =>
  <Args extends unknown[], Result>(operation: (...args: Args) => Promise<Result>) =>
  (...args: Args): Promise<Result | Fallback> =>
    operation(...args).catch(() => fallback)
