/** Phones have all animations in their bundle. */
export const preloadAnimations = async () => {}
