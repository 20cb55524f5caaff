/** Runs `setup` once, when the store joins the root store, for example to add callbacks to mutations. */
export const withMutationAction =
  <T>(setup: (store: T) => void) =>
  (self: T) => ({
    afterAttach() {
      setup(self)
    },
  })
