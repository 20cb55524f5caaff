/** Runs `setup` once, when the store joins the root tree: the place to register success hooks of mutations. */
export const withMutationAction =
  <T>(setup: (store: T) => void) =>
  (self: T) => ({
    afterAttach() {
      setup(self)
    },
  })
