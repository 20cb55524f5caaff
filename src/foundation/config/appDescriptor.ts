/** The name under which the root component is registered. */
export const appDescriptor = Object.freeze({ name: 'zuRidor' })
