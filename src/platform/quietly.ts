/** For services whose failure must stay without consequence, such as reporting. */
export async function quietly(work: () => unknown) {
  try {
    await work()
  } catch {
    // by intention
  }
}
