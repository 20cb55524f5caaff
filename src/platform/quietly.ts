/** Runs work whose errors must not have any effect, such as reporting. */
export async function quietly(work: () => unknown) {
  try {
    await work()
  } catch {
    // ignored on purpose
  }
}
