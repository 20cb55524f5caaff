/** Style for web views. Without it the app crashes on Android if their screen closes during a transition. */
export const STEADY = { opacity: 0.99, overflow: 'hidden' } as const
